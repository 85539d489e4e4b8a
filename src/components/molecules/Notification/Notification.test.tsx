/*
 * Checks the notice in a real browser: dismissing, collapsing, the choice of icon and the extra
 * class. The texts and the dismiss button are looked up anew at each use, so the shared locators
 * serve several tests.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Notification, NotificationLook } from './Notification'

const dismiss = page.getByTestId('notification-dismiss-btn')
const text = page.getByText('Keep the windows closed')

test('a dismissed notice goes for good and says so', async () => {
  const onDismiss = vi.fn()
  const notice = (
    <Notification dismissable onDismiss={onDismiss}>
      Keep the windows closed
    </Notification>
  )
  const { rerender } = await render(notice)
  await dismiss.click()
  expect(onDismiss).toHaveBeenCalledOnce()
  // The hidden state lives in the mounted component, so rendering it again with the same props
  // must not bring it back.
  await rerender(notice)
  await expect.element(text).not.toBeInTheDocument()
})

test('a collapsible notice starts open, and cannot be dismissed while it is collapsed', async () => {
  await render(
    <Notification isCollapsable dismissable title="Service">
      Keep the windows closed
    </Notification>,
  )
  await expect.element(text).toBeVisible()
  await page.getByRole('button', { name: 'see less' }).click()
  await expect.element(text).not.toBeInTheDocument()
  // This press must do nothing. If it removed the notice, the "see more" button of the next step
  // could not be found.
  await dismiss.click()
  await page.getByRole('button', { name: 'see more' }).click()
  await dismiss.click()
  await expect.element(page.getByText('Service')).not.toBeInTheDocument()
})

test.each([
  [NotificationLook.SUCCESS, true],
  [NotificationLook.ERROR, false],
  [NotificationLook.DETAILS, false],
])('the look "%s" shows the given icon: %s', async (look, isShown) => {
  await render(<Notification look={look} icon={<i data-testid="own-icon" />} title="Saved" />)
  expect(page.getByTestId('own-icon').elements()).toHaveLength(isShown ? 1 : 0)
})

test('a style that loads before the notice’s own changes its look, too', async () => {
  const style = document.createElement('style')
  style.textContent = '.round { border-radius: 16px }'
  // At the start of the head, this rule loses to a later one of equal weight. The 16px must
  // therefore win by something other than the order.
  document.head.prepend(style)
  onTestFinished(() => style.remove())
  await render(<Notification inheritStyle="round" title="Service" />)
  await expect.element(page.getByRole('alert')).toHaveStyle({ borderRadius: '16px' })
})
