/*
 * Runs the select in a real browser and checks what a user gets from typing, Enter, Tab, Escape,
 * clicks and scrolling. The tests share one label, City, so that a single locator finds the field
 * in whichever select a test renders. Loading is played by rendering again with other options and
 * another isLoading. The last table calls findSelectedOption directly, without rendering.
 */
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { highlightOptionLabel } from './highlightOptionLabel'
import { Select } from './Select'
import { findSelectedOption } from './selectOption'

/**
 * Each entry serves a case: brackets for the regular expression, a disabled option, and an accent
 * for the folding of text.
 */
const cities = [
  { value: 'par', label: 'Paris' },
  { value: 'lon', label: 'London (City)' },
  { value: 'lis', label: 'Lisbon', disabled: true },
  { value: 'mon', label: 'Montréal' },
]

/**
 * A locator looks for its element at each use, so it can be made before anything is rendered.
 */
const field = page.getByRole('combobox', { name: 'City' })
/**
 * A function, so that expect.poll can read the list afresh at each try; a closed list gives an
 * empty array.
 */
const offered = () =>
  page
    .getByRole('option')
    .elements()
    .map(option => option.textContent)

/**
 * Keeps the choice in state, as the select shows only the value it is given. The output element
 * has the role status, by which tests read that value.
 */
function CitySelect({ onInputChange }: { onInputChange?: (text: string) => void }) {
  const [city, setCity] = useState('par')
  return (
    <>
      <Select
        label="City"
        options={cities}
        value={city}
        onChange={({ value }) => setCity(value)}
        onInputChange={onInputChange}
        formatOptionLabel={highlightOptionLabel}
        noOptionsMessage={({ inputValue }) => `Nothing like ${inputValue}`}
      />
      <output>{city}</output>
    </>
  )
}

test('typing narrows the list, whatever the case and accents, and Enter chooses', async () => {
  const onInputChange = vi.fn()
  await render(<CitySelect onInputChange={onInputChange} />)
  await field.click()
  await expect.poll(offered).toHaveLength(4)

  // Folded, Montréal becomes montreal, which contains real.
  await userEvent.keyboard('REAL')
  await expect.poll(offered).toEqual(['Montréal'])
  // The arrow key moves the focus to an option, so this Enter is left to the combo box instead of
  // going through findMatch.
  await userEvent.keyboard('{ArrowDown}{Enter}')
  await expect.element(page.getByRole('status')).toHaveTextContent('mon')
  await expect.element(field).toHaveValue('Montréal')
  // The empty text at the end comes from dropping the typed text after the choice.
  expect(onInputChange.mock.calls.flat()).toEqual(['R', 'RE', 'REA', 'REAL', ''])
})

/**
 * Typing niger finds both Niger and Nigeria, but only one label equals it; nig also finds these
 * two and equals neither.
 */
const towns = ['Niger', 'Nigeria', 'Norway'].map(label => ({ value: label, label }))
test.each([
  ['the only option left', 'nigeria', 'Nigeria'],
  ['the only one that equals the text', 'niger', 'Niger'],
  ['none of several', 'nig', ''],
])('Enter takes %s', async (_, typed, chosen) => {
  const onChange = vi.fn()
  await render(<Select label="City" options={towns} onChange={onChange} />)
  await field.click()
  await userEvent.keyboard(`${typed}{Enter}`)
  // No value is passed, so after a choice the field has no label to show and is empty. Without a
  // match the typed text stays.
  await expect.element(field).toHaveValue(chosen ? '' : typed)
  expect(onChange.mock.calls.flat()).toEqual(towns.filter(({ value }) => value === chosen))
})

test('Enter waits for the options of the typed text, unless the user types on', async () => {
  const onChange = vi.fn()
  const show = (options: typeof cities, isLoading: boolean) => (
    <Select label="City" options={options} isLoading={isLoading} onChange={onChange} />
  )
  const screen = await render(show(cities.slice(0, 1), true))
  await field.click()
  // Enter comes while the options load and is remembered, but the s typed after it cancels it.
  await userEvent.keyboard('pari{Enter}s')
  await screen.rerender(show(cities, false))
  expect(onChange).not.toHaveBeenCalled()
  await screen.rerender(show([], true))
  // The text is still paris, so this Enter waits again and takes effect when loading ends.
  await userEvent.keyboard('{Enter}')
  await screen.rerender(show(cities, false))
  await expect.poll(() => onChange.mock.calls.flat()).toEqual([cities[0]])
})

test('Enter counts although the field is left before the options are there', async () => {
  const onChange = vi.fn()
  const show = (options: typeof cities, isLoading: boolean) => (
    <Select label="City" options={options} value={cities[1]} isLoading={isLoading} onChange={onChange} />
  )
  const screen = await render(show([], true))
  await field.click()
  // Tab would normally drop the typed text, but a waiting Enter keeps it until the options can be
  // searched.
  await userEvent.keyboard('paris{Enter}{Tab}')
  await screen.rerender(show(cities, false))
  await expect.poll(() => onChange.mock.calls.flat()).toEqual([cities[0]])
  // The test never changes value, so once the text is dropped the field shows London again,
  // although Paris was reported.
  await expect.element(field).toHaveValue('London (City)')
})

test('typed brackets are taken as they are, and found in bold', async () => {
  await render(<CitySelect />)
  await field.click()
  // Unescaped, this text would be an invalid regular expression and highlighting would throw.
  await userEvent.keyboard('(c')
  await expect.poll(offered).toEqual(['London (City)'])
  // The mark keeps the capital letter of the label, not the typed one.
  expect(document.querySelector('[role="option"] b')?.textContent).toBe('(C')

  await userEvent.keyboard('?')
  await expect.element(page.getByText('Nothing like (c?')).toBeVisible()
})

test('leaving the field brings the chosen option back', async () => {
  await render(<CitySelect />)
  await field.click()
  // Lon matches only London, yet without Enter leaving the field doesn't choose it.
  await userEvent.keyboard('lon{Tab}')
  await expect.element(field).toHaveValue('Paris')
  await expect.poll(offered).toEqual([])
})

// In the second row the value is an equal object but not the one in the list, so only comparing
// the values shows that Paris is already chosen.
test.each([
  ['{Tab}', 'par'],
  ['paris{Enter}', { value: 'par', label: 'Paris' }],
])('%s does not report the chosen option again', async (keys, value) => {
  const onChange = vi.fn()
  await render(<Select label="City" options={cities} value={value} onChange={onChange} />)
  await field.click()
  await userEvent.keyboard(keys)
  await expect.poll(offered).toEqual([])
  expect(onChange).not.toHaveBeenCalled()
})

// The chosen person is never in the list while nothing is typed, so its key can't be an index.
// Replacing the typed text by its label must not open the list again.
test('options that are there only while somebody types can be chosen, and the list closes', async () => {
  function PeopleSelect() {
    const [person, setPerson] = useState({ value: 'me', label: 'Emma' })
    const [typed, setTyped] = useState('')
    const options = typed ? [{ value: 'you', label: 'Hannah' }] : []
    return (
      <Select label="City" options={options} value={person} onChange={setPerson} onInputChange={setTyped} />
    )
  }
  await render(<PeopleSelect />)
  const list = page.getByRole('listbox')
  await field.click()
  // Hannah contains ann, so the list has an option to show before Escape discards the text.
  await userEvent.keyboard('ann{Escape}')
  await expect.element(list).not.toBeInTheDocument()
  await expect.element(field).toHaveValue('Emma')

  await field.click()
  await userEvent.keyboard('ann')
  await page.getByRole('option').click()
  await expect.element(field).toHaveValue('Hannah')
  await expect.element(list).not.toBeInTheDocument()
})

test('an option that is not on offer cannot be chosen', async () => {
  await render(<CitySelect />)
  await field.click()
  const lisbon = page.getByRole('option', { name: 'Lisbon' })
  await expect.element(lisbon).toHaveAttribute('aria-disabled', 'true')
  // With force, the click doesn't wait for the option to become enabled.
  await lisbon.click({ force: true })
  await userEvent.keyboard('{Escape}')
  await expect.element(page.getByRole('status')).toHaveTextContent('par')
})

test('a long list grows as it is scrolled', async () => {
  const floors = Array.from({ length: 250 }, (_, value) => ({ value, label: `Floor ${value}` }))
  await render(<Select label="City" options={floors} />)
  await field.click()
  // Batches of 100 are added at each scroll to the end, and the last one has only 50 left.
  for (const count of [100, 200, 250]) {
    await expect.poll(offered).toHaveLength(count)
    page.getByRole('listbox').element().scrollTo(0, 100_000)
  }
})

/**
 * One value is a string and one a number, to show that conversion works in one direction only: 2
 * finds '2', but '3' doesn't find 3.
 */
const two = { value: '2', label: 'Two' }
const three = { value: 3, label: 'Three' }
test.each([
  ['a text equal to an option', '2', two],
  ['a number that an option writes as text', 2, two],
  ['a text that an option holds as number', '3', undefined],
  ['a number', 3, three],
  ['an option', two, two],
  ['nothing', null, undefined],
])('%s selects the right option', (_what, value, option) => {
  expect(findSelectedOption<typeof two | typeof three>([two, three], value)).toBe(option)
})
