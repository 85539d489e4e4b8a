/*
 * Drives the account page through saves and deletions that fail, arrive late or succeed, and
 * checks what the user sees each time. No test signs in first, so they rely on the session that
 * `test` supplies, the one of Emma Laurent. Faults are set before the press that triggers the
 * call, and `times: 1` lets the next attempt through.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { holdCall } from '../support/holdCall'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

const PROFILE = 'POST /v1/user/context'
const DELETION = 'DELETE /v2/user/deleteuser'

test('a phone number that was not saved stays in its dialog', async ({ page, gateway }) => {
  // Only the first save fails. The second press of Confirm sends the number without filling it in
  // again, so the dialog must have kept it.
  await gateway.addFault({ call: PROFILE, status: 500, times: 1 })
  await page.goto('/account')
  await page.getByText('Mobile number').click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('textbox', { name: 'Mobile phone' })).toBeFocused()
  await dialog.getByRole('textbox', { name: 'Mobile phone' }).fill('+33 7 98 76 54 32')
  await dialog.getByRole('button', { name: 'Confirm' }).click()
  await expect(dialog.getByText('Something went wrong')).toBeVisible()
  await dialog.getByRole('button', { name: 'Confirm' }).click()
  await expect(dialog).toBeHidden()
  await expect(page.getByText('My Information')).toBeVisible()
  // The reload drops what the page holds in memory, so the number can't merely be left over from
  // the form.
  await page.reload()
  await expect(page.getByText('+33 7 98 76 54 32')).toBeVisible()
})

test('a phone number that is corrected on its way stays in its dialog, and who has left hears of a failure', async ({
  page,
  gateway,
}) => {
  await page.goto('/account')
  await page.getByText('Mobile number').click()
  const dialog = page.getByRole('dialog')
  const number = dialog.getByRole('textbox', { name: 'Mobile phone' })
  const confirm = dialog.getByRole('button', { name: 'Confirm' })
  await number.fill('+33 7 98 76 54 32')
  // The hold has to be in place before the press, or the save could be through before the number
  // changes.
  const letArrive = await holdCall(page, '/v1/user/context')
  await confirm.click()
  await number.fill('+33 7 98 76 54 33')
  await letArrive()
  // The save that arrives is for the number ending in 32, while the field already says 33. Closing
  // the dialog now would lose the correction.
  await expect(number).toHaveValue('+33 7 98 76 54 33')

  // The delay of one second leaves time to close the dialog and move to another page before the
  // failure comes. The message has to appear there.
  await gateway.addFault({ call: PROFILE, status: 500, delay: 1000, times: 1 })
  await confirm.click()
  await page.keyboard.press('Escape')
  await page.getByRole('link', { name: 'Notifications' }).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
})

test('the account opens though nobody can tell where its user signs in', async ({ page, gateway }) => {
  const IDENTITY = 'GET /v2/identity/context'
  await gateway.addFault({ call: IDENTITY, status: 500 })
  await page.goto('/account')
  // Without waiting for the failing call and for the network to settle, the check could pass
  // before the failure had any effect.
  await expect.poll(() => gateway.callsOf(IDENTITY)).not.toHaveLength(0)
  await page.waitForLoadState('networkidle')
  await expect(page.getByText('My Information')).toBeVisible()
})

test('the account page lists the legal documents that not everybody has', async ({ page }) => {
  await page.goto('/account')
  await expect(page.getByText('Imprint')).toBeVisible()
  await expect(page.getByText('Terms of sale')).toBeVisible()
})

test('an account goes only by the right word, and then for good', async ({ page, gateway }) => {
  await gateway.addFault({ call: DELETION, status: 422, times: 1 })
  await page.goto('/account')
  await page.getByText('Delete my account').click()
  const word = page.getByRole('textbox')
  const confirm = page.getByRole('button', { name: 'Delete my account' })
  // One word differs by its case, the other by a space at its end, so the comparison must be
  // exact.
  for (const wrong of ['DELETE', 'delete ']) {
    await word.fill(wrong)
    await expect(page.getByText('Words are not matching')).toBeVisible()
    await expect(confirm).toHaveAttribute('aria-disabled', 'true')
  }
  await word.fill('delete')
  await confirm.click()
  await page.getByRole('button', { name: 'Go to account' }).click()
  await expect(page.getByText('Emma Laurent')).toBeVisible()

  // The single fault is used up, so this deletion succeeds. It is sent with Enter instead of the
  // button.
  await page.goto('/account/delete')
  await word.fill('delete')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
  // The refusal shows that the account itself is gone, not only the session.
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(page.getByText('These credentials do not match')).toBeVisible()
})
