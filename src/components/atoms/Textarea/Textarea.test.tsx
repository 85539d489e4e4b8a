/*
 * Checks when the text area counts as invalid: beyond its length, or emptied by the user's own
 * typing. Rendering again with another value plays the caller.
 */
import { expect, test } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Textarea } from './Textarea'

const area = page.getByRole('textbox', { name: 'Comment' })

test('a text beyond the length says so, without stopping the typing', async () => {
  await render(<Textarea label="Comment" maxlength={5} />)
  await expect.element(area).not.toHaveAttribute('aria-invalid')

  // Six characters against a limit of five: the sixth is accepted and only reported.
  await userEvent.type(area, 'sixsix')
  await expect.element(page.getByText('6 / 5')).toBeVisible()
  await expect.element(area).toHaveAttribute('aria-invalid', 'true')
  await expect.element(area).toHaveAccessibleDescription('Maximum number of characters is 5')

  await userEvent.type(area, '{Backspace}')
  await expect.element(area).not.toHaveAttribute('aria-invalid')
  await expect.element(area).not.toHaveAccessibleDescription()
})

test('a text emptied by the user is missing, one emptied after sending is not', async () => {
  const screen = await render(<Textarea label="Comment" maxlength={50} value="" />)
  await userEvent.type(area, 'Hi')
  await screen.rerender(<Textarea label="Comment" maxlength={50} value="Hi" />)
  // Clears the text through value, as after sending; no change event happens, so it isn't taken as
  // emptied by the user.
  await screen.rerender(<Textarea label="Comment" maxlength={50} value="" />)
  await expect.element(page.getByText('0 / 50')).toBeVisible()
  await expect.element(area).not.toHaveAttribute('aria-invalid')

  // Ends with the same empty text, but this time through a change event.
  await userEvent.type(area, 'x{Backspace}')
  await expect.element(area).toHaveAttribute('aria-invalid', 'true')
})
