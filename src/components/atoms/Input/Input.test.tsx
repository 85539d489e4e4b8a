/*
 * Tests the text field in a real browser, above all how typed text, delayed reports and values set
 * by the client meet, and besides that its names, messages, buttons and frame. Three tests fake
 * `setTimeout` and `clearTimeout`, and so decide themselves when a report is due. The tests of an
 * open word run in real time and set the composition through the browser's debugging protocol.
 */
import { useState } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { cdp, page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { removeAccents } from '@/helpers/removeAccents'
import { Input } from './Input'

// Fake timers left in force would keep the real waits of a later test from ending.
afterEach(() => void vi.useRealTimers())

const field = page.getByTestId('name-input-field')
const clearButton = page.getByRole('button', { name: 'reset' })

test('text typed while an earlier report comes back is kept, and reported in its turn', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const reports: string[] = []
  function Search() {
    const [value, setValue] = useState('')
    const search = (text: string) => {
      reports.push(text)
      setValue(text)
    }
    return <Input data-testid="name" value={value} debounce={200} onInputChange={search} />
  }
  await render(<Search />)
  await userEvent.type(field, 'caf')
  // Makes the report of "caf" due, so that its text returns as `value` around the time the next
  // letter is typed.
  vi.advanceTimersByTime(200)
  await userEvent.type(field, 'é')
  await expect.element(field).toHaveValue('café')
  vi.advanceTimersByTime(200)
  // One report for each pause of 200 ms, not one for each letter.
  expect(reports).toEqual(['caf', 'café'])
})

/** Types as a phone's keyboard does, which keeps the word open. */
const compose = (text: string) =>
  cdp().send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length })

test('a word that the phone’s keyboard keeps open is left alone by the text that comes back', async () => {
  function Search() {
    const [value, setValue] = useState('')
    return (
      <Input
        data-testid="name"
        value={value}
        debounce={50}
        onInputChange={text => setValue(removeAccents(text))}
      />
    )
  }
  await render(<Search />)
  await userEvent.click(field)
  await compose('Café')
  // Waits well past the 50 ms of the debounce, which leaves time for a report to go out and for
  // the text without accents to come back while the word is still open.
  await new Promise(resolve => setTimeout(resolve, 200))
  await compose('Cafés')
  await expect.element(field).toHaveValue('Cafés')
})

test('clearing reports at once, cancels the waiting report and gives the focus back', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const onInputChange = vi.fn()
  await render(<Input data-testid="name" debounce={300} onInputChange={onInputChange} />)
  await userEvent.type(field, 'soup')
  await clearButton.click({ force: true })
  // The faked 300 ms have not passed, so "soup" was not reported, and the empty text did not wait
  // for them.
  expect(onInputChange.mock.calls).toEqual([['']])
  await expect.element(clearButton).not.toBeInTheDocument()
  // Goes past the debounce: a report of "soup" that was still waiting would show up as a second
  // call. It also fires the timer that gives the focus back.
  vi.advanceTimersByTime(1000)
  expect(onInputChange).toHaveBeenCalledOnce()
  expect(document.activeElement).toBe(field.element())
})

test('a field that was cleared while a word was open takes what the client fills in', async () => {
  function Place() {
    const [value, setValue] = useState('')
    return (
      <>
        <Input data-testid="name" value={value} debounce={50} onInputChange={setValue} />
        <button onClick={() => setValue('Room 4.12')}>Scan</button>
      </>
    )
  }
  await render(<Place />)
  await userEvent.click(field)
  // Leaves the word open, so the field is cleared in the middle of a composition.
  await compose('Roof')
  await clearButton.click({ force: true })
  await expect.element(field).toHaveValue('')
  await page.getByRole('button', { name: 'Scan' }).click()
  // This text comes in through `value` alone; a field that still took the word for open would
  // ignore it.
  await expect.element(field).toHaveValue('Room 4.12')
})

test('the Tab key leads past the clear button, which a blank would press', async () => {
  await render(
    <>
      <Input data-testid="name" value="soup" />
      <Input data-testid="next" />
    </>,
  )
  await userEvent.click(field)
  // The text has blanks in it on purpose: if the Tab key stopped at the clear button, a blank
  // would press it and empty the first field.
  await userEvent.keyboard('{Tab}It is dark')
  await expect.element(page.getByTestId('next-input-field')).toHaveValue('It is dark')
  await expect.element(field).toHaveValue('soup')
})

test('a value set by the caller replaces what was typed and not yet reported', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const onInputChange = vi.fn()
  const props = { 'data-testid': 'name', debounce: 100, onInputChange }
  const screen = await render(<Input {...props} value="soup" />)
  // The faked clock stands still here, so this letter is still waiting to be reported when the
  // caller sets the empty value.
  await userEvent.type(field, 's')
  await screen.rerender(<Input {...props} value="" />)
  await expect.element(field).toHaveValue('')
  vi.advanceTimersByTime(1000)
  expect(onInputChange).not.toHaveBeenCalled()
})

// The clear button needs text, a field that can be edited and permission to reset; each row takes
// away one of these.
test.each([
  ['an empty field', { value: '' }],
  ['a read-only field', { value: 'soup', readOnly: true }],
  ['a disabled field', { value: 'soup', disabled: true }],
  ['a field that must not be emptied', { value: 'soup', isResetable: false }],
])('%s has no clear button', async (_which, props) => {
  await render(<Input {...props} />)
  await expect.element(clearButton).not.toBeInTheDocument()
})

test('the name holds the visible label and the placeholder, and the messages describe the field', async () => {
  await render(
    <Input
      inputLabel="Room"
      required
      placeholder="e.g. 4.12"
      value="x"
      hasError
      statusMessage="No such room"
      inputMsg="See the door"
    />,
  )
  const room = page.getByRole('textbox', { name: 'Room * e.g. 4.12' })
  // The description follows the order of the ids in `aria-describedby`: status first, then the
  // neutral message.
  await expect.element(room).toHaveAccessibleDescription('No such room See the door')
  await expect.element(room).toHaveAttribute('aria-invalid', 'true')
})

test('a password can be shown and hidden again', async () => {
  await render(<Input data-testid="name" inputType="password" value="secret" />)
  const types = []
  // The button changes its name with each click, so the second name can be found only after the
  // first click has worked.
  for (const name of ['Show input text icon', 'Hide input text icon']) {
    await page.getByRole('button', { name }).click()
    types.push(field.element().getAttribute('type'))
  }
  expect(types).toEqual(['text', 'password'])
})

test('a wrong field keeps its frame while it is corrected', async () => {
  await render(<Input data-testid="name" hasError />)
  // Reads the computed colour, so the test covers the style sheet's focus rules as well as the
  // class names.
  const getFrame = () => getComputedStyle(page.getByTestId('name-input-field-styling').element()).borderColor
  const frame = getFrame()
  await userEvent.click(field)
  await userEvent.type(field, 'soup')
  expect(getFrame()).toBe(frame)
})
