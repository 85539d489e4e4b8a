/*
 * Runs the alert together with the portal it is drawn in, and checks its description, buttons,
 * fields, dismissal and layout. The `onDismiss` mock doesn't change `isOpen`, so the tests count
 * its calls instead of waiting for the alert to vanish.
 */
import type { ComponentProps } from 'react'
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Alert } from './Alert'
import { AlertPortal } from './AlertPortal'

const alert = page.getByRole('alertdialog')
/**
 * Reads the buttons at the moment of the call without waiting. As the alert's code loads lazily, a
 * test must first wait until the alert is visible.
 */
const buttonIds = () =>
  alert
    .getByRole('button')
    .elements()
    .map(button => button.getAttribute('data-testid'))

/**
 * `props` is spread last, so a test can replace the header or any other default.
 */
async function show(props: Partial<ComponentProps<typeof Alert>>) {
  const onDismiss = vi.fn()
  await render(
    <>
      <Alert isOpen header="Leave?" onDismiss={onDismiss} {...props} />
      <AlertPortal />
    </>,
  )
  return onDismiss
}

test('what the alert says is read out with it', async () => {
  await show({ message: 'Your text will be lost.' })
  await expect.element(alert).toHaveAccessibleDescription('Leave? Your text will be lost.')
})

test('two buttons at most, each with its own id or the common one', async () => {
  // The string has no id and gets `default`, the object's id becomes the ending `leave`, and the
  // third button is cut off.
  await show({ buttons: ['Stay', { text: 'Leave', 'data-testid': 'leave' }, 'Never shown'] })
  await expect.element(alert).toBeVisible()
  expect(buttonIds()).toEqual(['alert-button-default', 'alert-button-leave'])
})

// Only the value `false` keeps the alert open, so a handler without a return value closes it.
test.each([
  ['false', () => false, 0],
  ['nothing', () => undefined, 1],
])('a handler that returns %s closes the alert %i times', async (_what, handler, times) => {
  const onDismiss = await show({ buttons: [{ text: 'Leave', handler }] })
  await page.getByRole('button', { name: 'Leave' }).click()
  expect(onDismiss).toHaveBeenCalledTimes(times)
})

test('Enter in a text field confirms', async () => {
  const confirm = vi.fn()
  const onDismiss = await show({
    inputs: [{ name: 'place' }],
    buttons: ['Cancel', { text: 'Confirm', handler: confirm }],
  })
  // Enter submits the form, which presses the last shown button: `Confirm` runs, not `Cancel`.
  await userEvent.type(page.getByRole('textbox'), 'By the stairs{Enter}')
  expect(confirm).toHaveBeenCalledExactlyOnceWith({ place: 'By the stairs' })
  expect(onDismiss).toHaveBeenCalledOnce()
})

test.each([
  [{}, 1],
  [{ disableCloseOnClickAway: true }, 0],
])('with %o a press beside the alert closes it %i times, one inside never', async (props, times) => {
  const onDismiss = await show(props)
  await alert.getByText('Leave?').click()
  expect(onDismiss).not.toHaveBeenCalled()
  // The point lies in the corner, beside the dialog. The backdrop covers the body there, so
  // `force` is needed to press without the check that the body itself is reachable.
  await userEvent.click(document.body, { position: { x: 5, y: 5 }, force: true })
  expect(onDismiss).toHaveBeenCalledTimes(times)
})

test('without its place on the page the alert is not drawn', async () => {
  await show({ portalId: 'elsewhere' })
  await expect.element(alert).not.toBeInTheDocument()
})

test('a long message leaves the button in sight on a small window', async () => {
  await page.viewport(390, 400)
  // 200 times 19 characters make 3,800, far more than this window can show at once.
  await show({ message: 'Please use lift A. '.repeat(200) })
  await expect.element(alert.getByRole('button')).toBeInViewport({ ratio: 1 })
  await expect.element(alert.getByText('Leave?')).toBeInViewport({ ratio: 1 })
})
