/*
 * Presses cards in a rendered MultiCardSelect and checks what onChange reports, which cards stay
 * pressed and where the focus goes. The first table covers multiple and single choice, the later
 * tests the forced choice and the collapsed list.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { MultiCardSelect } from './MultiCardSelect'

/**
 * Gives six cards at most, each with its letter as both value and label.
 */
const cards = (count: number) =>
  ['A', 'B', 'C', 'D', 'E', 'F'].slice(0, count).map(value => ({ value, label: value }))

// The second case shows that preventUnselect doesn't keep a card selected in a multiple choice. In
// the last one the press is reported with isSelected false, though the card stays selected.
test.each([
  ['multiple choice adds', { values: ['A'] }, 'B', true, ['A', 'B']],
  ['multiple choice removes', { values: ['A', 'B'], preventUnselect: true }, 'B', false, ['A']],
  ['single choice replaces', { values: ['A'], isMultiple: false }, 'B', true, ['B']],
  ['single choice empties', { values: ['A'], isMultiple: false }, 'A', false, []],
  [
    'single choice may have to stay',
    { values: ['A'], isMultiple: false, preventUnselect: true },
    'A',
    false,
    ['A'],
  ],
])('%s', async (_what, props, pressed, isSelected, allSelected) => {
  const onChange = vi.fn()
  await render(<MultiCardSelect options={cards(3)} onChange={onChange} {...props} />)
  await page.getByRole('button', { name: pressed }).click()
  expect(onChange).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ value: pressed, isSelected, allSelected }),
  )
  const chosen = page.getByRole('button', { pressed: true })
  await expect.poll(() => chosen.elements().map(card => card.textContent)).toEqual(allSelected)
})

test('a sole option that must be chosen chooses itself', async () => {
  const onChange = vi.fn()
  // A list holding just an empty text counts as no selection.
  await render(<MultiCardSelect options={cards(1)} values={['']} preventUnselect onChange={onChange} />)
  await expect.poll(() => onChange).toHaveBeenCalledOnce()
})

test('cards that arrive later leave the focus where it is', async () => {
  const draw = (count: number) => (
    <>
      <input aria-label="Search" />
      <MultiCardSelect options={cards(count)} />
    </>
  )
  const screen = await render(draw(2))
  const search = page.getByLabelText('Search')
  await search.click()
  // Going from two cards to six brings up the "See more" card without any press, which must not
  // pull the focus out of the search field.
  await screen.rerender(draw(6))
  await expect.element(page.getByRole('button', { name: 'See more' })).toBeVisible()
  await expect.element(search).toHaveFocus()
})

test('the cards beyond the first four wait behind one more card, and the focus goes on with them', async () => {
  await render(<MultiCardSelect options={cards(5)} />)
  const names = () =>
    page
      .getByRole('button')
      .elements()
      .map(card => card.textContent)
  const focused = () => document.activeElement?.textContent
  expect(names()).toEqual(['A', 'B', 'C', 'D', 'See more'])

  await page.getByRole('button', { name: 'See more' }).click()
  await expect.poll(focused).toBe('E')
  // From "E", the first revealed card, Tab reaches the card that collapses the list. Enter then
  // hides "E", so the focus has to land on "See more".
  await userEvent.keyboard('{Tab}{Enter}')
  await expect.poll(focused).toBe('See more')
})
