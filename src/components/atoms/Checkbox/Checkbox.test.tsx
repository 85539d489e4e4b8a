/*
 * Checks how checkboxes, radio buttons and star ratings combine the user's choice with the
 * `checked` or `value` of their caller. The inputs keep their own state, so several tests render
 * again with the same or a changed prop to see which side wins.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Radio } from '@/components/atoms/Radio/Radio'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { Checkbox } from './Checkbox'

test('a checkbox follows the user, until its caller says otherwise', async () => {
  const onClick = vi.fn()
  const draw = (checked: boolean) => (
    <Checkbox inputLabel="Joint audit" value="joint" checked={checked} onClick={onClick} />
  )
  const screen = await render(draw(false))
  const box = page.getByRole('checkbox', { name: 'Joint audit' })

  await page.getByText('Joint audit').click()
  expect(onClick.mock.calls[0]?.[1]).toEqual({ value: 'joint', checked: true })
  // The prop was `false` before, too, so the user's tick stays.
  await screen.rerender(draw(false))
  await expect.element(box).toBeChecked()

  // Only a change of `checked` takes effect, so it has to go to `true` before `false` can clear
  // the box.
  await screen.rerender(draw(true))
  await screen.rerender(draw(false))
  await expect.element(box).not.toBeChecked()
})

test('of radio buttons one is chosen at a time, whether or not their caller keeps count', async () => {
  const names = ['Morning', 'Evening']
  const draw = (chosen?: string) => (
    <div style={{ display: 'grid' }}>
      {names.map(name => (
        <Radio key={name} name="time" inputLabel={name} checked={name === chosen} />
      ))}
    </div>
  )
  const radio = (name: string) => page.getByRole('radio', { name })
  const screen = await render(draw())
  // Chooses Morning, Evening and Morning again, while `checked` is `false` for both throughout.
  for (const [chosen, other] of [names, names.toReversed(), names] as [string, string][]) {
    await page.getByText(chosen).click()
    await expect.element(radio(chosen)).toBeChecked()
    await expect.element(radio(other)).not.toBeChecked()
  }
  // Morning is chosen by now, so the new prop must also move the choice.
  await screen.rerender(draw('Evening'))
  await expect.element(radio('Evening')).toBeChecked()
})

// Each row has the `disabled` flag and the expected calls: one with the value 4, or none.
test.each([
  [false, [[4]]],
  [true, []],
])('a star rating that is disabled: %s', async (disabled, calls) => {
  const onChange = vi.fn()
  await render(
    <RatingStar
      question="How was it?"
      value={2}
      disabled={disabled}
      onChange={onChange}
      data-testid="rating"
    />,
  )
  const group = page.getByRole('group', { name: 'How was it?' })
  await page.getByTestId('rating-star-3-label').click({ force: true })
  expect(onChange.mock.calls).toEqual(calls)
  // The caller keeps `value` at 2, so the second star stays chosen even after an accepted click.
  await expect.element(group.getByRole('radio', { name: '2 Stars' })).toBeChecked()
})
