/*
 * Renders a list with three sections in a low window, tabs backwards from its last button and
 * checks after each press that the focused button is not hidden.
 */
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { SectionedTilesList } from '@/components/molecules/SectionedTilesList/SectionedTilesList'
import { renderInApp } from '@/components/testing/renderInApp'
import { SimplePage } from '../SimplePage/SimplePage'

test('on the way back up a list the focus does not slip under its headings', async () => {
  await page.viewport(390, 600)
  const days = ['Monday', 'Tuesday', 'Wednesday']
  // The days take turns, so Dish 0, 3, 6 and so on belong to Monday, which gives each section 12
  // of the 36 dishes.
  const dishes = Array.from({ length: 36 }, (_, index) => ({ id: String(index), day: days[index % 3] }))
  await renderInApp(
    <SimplePage>
      <SectionedTilesList
        items={dishes}
        sections={days.map(title => ({
          title,
          filter: items => items.filter(({ id }) => dishes[Number(id)]?.day === title),
        }))}
        itemRenderer={({ id }) => <button style={{ height: 20 }}>Dish {id}</button>}
      />
    </SimplePage>,
  )
  page.getByRole('button', { name: 'Dish 35' }).element().focus()
  for (let presses = 0; presses < 34; presses++) {
    await userEvent.tab({ shift: true })
    const { left, width, top } = document.activeElement!.getBoundingClientRect()
    // A heading stuck over the button's upper edge would be found at this point instead of the
    // button.
    expect(document.elementFromPoint(left + width / 2, top + 2)).toBe(document.activeElement)
  }
})
