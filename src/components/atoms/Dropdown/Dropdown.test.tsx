/*
 * Renders the dropdown in a browser and goes through it once with the keyboard, from the closed
 * button to a new choice.
 */
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Dropdown } from './Dropdown'

const weeks = [
  { value: 'this', label: 'This week' },
  { value: 'next', label: 'Next week', customLabel: <i>Next week!</i> },
]

test('a dropdown says what it is about and what is chosen, and is used with the keyboard', async () => {
  const onChange = vi.fn()
  await render(<Dropdown labelText="Week" options={weeks} value="this" hasCustomLabel onChange={onChange} />)
  // The name joins the shown value and `labelText`. This option has no `customLabel`, so its
  // `label` is shown.
  await expect.element(page.getByRole('button', { name: 'This week Week' })).toBeVisible()
  await userEvent.keyboard('{Tab}{Enter}')
  await expect
    .element(page.getByRole('option', { name: 'This week' }))
    .toHaveAttribute('aria-selected', 'true')
  // The list opens on the chosen option, so one step down reaches the second. The callback gets
  // the whole option object, not just its value.
  await userEvent.keyboard('{ArrowDown}{Enter}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith(weeks[1])
})
