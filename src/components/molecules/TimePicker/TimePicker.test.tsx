/*
 * Runs `TimePicker` in a browser, since its results depend on real focus and blur events as well
 * as on typing.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { TimePicker } from './TimePicker'

const hours = page.getByTestId('time-picker-hours')
const minutes = page.getByTestId('time-picker-minutes')
const press = (name: string) => page.getByTestId(`time-picker-${name}`).click()

test('the earliest minute holds in the earliest hour only', async () => {
  const onChange = vi.fn()
  await render(<TimePicker value="09:00" minTime="10:30" onChange={onChange} />)
  await expect.element(hours).toHaveValue('10')
  await expect.element(minutes).toHaveValue('30')
  // The picker reports the corrected time without any input, and just once.
  expect(onChange.mock.calls).toEqual([['10:30']])
  await expect.element(page.getByTestId('time-picker-minutes-less')).toHaveAttribute('aria-disabled', 'true')

  // 10:30 becomes 11:30 and then 11:29. Going back an hour would give 10:29, which is raised to
  // 10:30.
  await press('hours-more')
  await press('minutes-less')
  expect(onChange).toHaveBeenLastCalledWith('11:29')
  await press('hours-less')
  expect(onChange).toHaveBeenLastCalledWith('10:30')
  await expect.element(minutes).toHaveValue('30')
})

// The second digit moves the focus on, so "0730" fills both fields without Tab, and the backspaces
// after "14" land in the empty minutes field. 75 is cut to 23, and the "x" is refused.
test.each([
  ['7', '{Tab}', '07:45'],
  ['75', '{Tab}', '23:45'],
  ['0730', '', '07:30'],
  ['14{Backspace}{Backspace}', '5{Tab}', '14:05'],
  ['x9', '{Tab}', '09:45'],
  ['', '{Tab}', '08:45'],
])('typing "%s" and then "%s" gives %s', async (first, then, time) => {
  const onChange = vi.fn()
  await render(<TimePicker value="08:45" onChange={onChange} />)
  await hours.click()
  await expect.element(hours).toHaveValue('')
  await userEvent.keyboard(first + then)
  await expect.poll(() => onChange).toHaveBeenLastCalledWith(time)
})
