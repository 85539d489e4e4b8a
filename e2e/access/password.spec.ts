/*
 * Covers how a password is replaced: through an e-mailed link when it is forgotten, and on the
 * account pages by someone who knows the old one. The first group runs signed out, the later tests
 * with the default user. Faults and held calls stand in for a server that refuses, drops or
 * delays, and the proof of a change is a sign-in with the new password.
 */
import type { Page } from '@playwright/test'
import { decodeJwt } from 'jose'
import { PASSWORD, PEOPLE, RESET_CODE } from '../../gateway/data/accounts'
import { holdCall } from '../support/holdCall'
import { LoginPage } from '../support/loginPage'
import { pauseAfterPresses } from '../support/pauseAfterPresses'
import { expect, test } from '../support/test'

const NEW_PASSWORD = 'Quiet-River-9'
const RESET = 'PUT /v1/account/password/reset'
const EMAIL = 'POST /v1/account/password/send-reset-email'
const { email } = PEOPLE.employee

/**
 * Names are matched exactly, because Playwright otherwise accepts a part in either case:
 * "Password" would find "Confirm password" as well.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name, exact: true }).fill(text)

test.describe('a forgotten password', () => {
  test.use({ signedInAs: null })

  test('is asked for by e-mail, again if need be', async ({ page, gateway }) => {
    // Fails one call, so the same button, pressed again, has to succeed without the address being
    // typed anew.
    await gateway.addFault({ call: EMAIL, status: 401, times: 1 })
    await new LoginPage(page).enterEmail(email)
    await page.getByRole('link', { name: 'Forgot password?' }).click()
    await fill(page, 'Email', email)
    await press(page, 'Continue')
    await expect(page.getByText('Something happened')).toBeVisible()
    await press(page, 'Continue')
    await expect(page.getByText(`sent to your address ${email}`)).toBeVisible()

    await gateway.addFault({ call: EMAIL, status: 500, times: 1 })
    await pauseAfterPresses(page)
    await press(page, 'Resend email')
    await expect(page.getByText('Something went wrong')).toBeVisible()
    // The confirmation must not appear beside the error; it is expected only after the second
    // press.
    await expect(page.getByText('We have sent a new email')).toBeHidden()
    await press(page, 'Resend email')
    await expect(page.getByText('We have sent a new email')).toBeVisible()
  })

  test('is asked for anew where nobody knows the address any more', async ({ page }) => {
    // Opened directly, this page has not been given an address by an earlier step, so there is
    // nobody to send to and the user is led back to the form.
    await page.goto('/access/password_forgotten/email_sent')
    await press(page, 'Resend email')
    await expect(page).toHaveURL('/access/password_forgotten')
  })

  test('is replaced by the link’s form, in the link’s region', async ({ page, gateway }) => {
    await gateway.addFault({ call: RESET, status: 400, times: 1 })
    // The link's path carries the "cid" claim of the user's token, so the test signs in at the
    // gateway merely to read it.
    const { cid } = decodeJwt((await gateway.signIn(email)).access_token)
    const query = new URLSearchParams({ code: RESET_CODE, regionCode: 'SG' })
    await page.goto(`/access/password_reset/${String(cid)}?${query}`)
    const validate = async () => {
      await fill(page, 'Password', NEW_PASSWORD)
      await fill(page, 'Confirm password', NEW_PASSWORD)
      await press(page, 'Validate')
    }
    // Typing and then emptying the field brings up the message that a password is required.
    await fill(page, 'Password', NEW_PASSWORD)
    await fill(page, 'Password', '')
    await expect(page.getByText('Password is required')).toBeVisible()
    await validate()
    // The first attempt was refused with the 400. This button leads back to the form, which has to
    // be filled again.
    await press(page, 'Reset your password')
    await validate()
    await expect(page.getByText('Your password has been successfully changed')).toBeVisible()
    const calls = await gateway.callsOf(RESET)
    // Two calls were made, the refused one and the good one, and both must name the region of the
    // link rather than a default.
    expect(calls.map(({ headers }) => headers.regioncode)).toEqual(['SG', 'SG'])

    await new LoginPage(page).signIn(email, NEW_PASSWORD)
    await expect(page).toHaveURL('/home')
  })
})

test('a password is changed by who knows the old one', async ({ page }) => {
  await page.goto('/account')
  await page.getByText('Password', { exact: true }).click()
  await fill(page, 'Your old password', 'Wrong-Guess-1')
  await fill(page, 'Re-type in your new password', NEW_PASSWORD)
  // Differs from the confirmation in its last character, 8 against 9, so Enter must bring up the
  // mismatch.
  await fill(page, 'Type in your new password', 'Quiet-River-8')
  await page.keyboard.press('Enter')
  await expect(page.getByText('match')).toBeVisible()
  // The leading blank does not count: the two fields now match, and the sign-in at the end works
  // with the password without it.
  await fill(page, 'Type in your new password', ` ${NEW_PASSWORD}`)
  await expect(page.getByText('match')).toBeHidden()
  // The old password is still the wrong guess here, so this attempt reaches the server's own
  // check.
  await press(page, 'Change password')
  await expect(page.getByText('Old password does not match')).toBeVisible()

  await fill(page, 'Your old password', PASSWORD)
  await press(page, 'Change password')
  await expect(page.getByText('Your password has been changed')).toBeVisible()
  await page.goto('/logout')
  await press(page, 'Log out')
  await expect(page).toHaveURL('/access/login')
  await new LoginPage(page).signIn(email, NEW_PASSWORD)
  await expect(page.getByText('Emma')).toBeVisible()
})

test('who is typing elsewhere learns afterwards that the password was changed', async ({ page }) => {
  // Has to be in place before the form is sent. The answer then waits until letAnswer is called,
  // by which time the user is on another page.
  const letAnswer = await holdCall(page, '/v2/user/password')
  await page.goto('/account')
  await page.getByText('Password', { exact: true }).click()
  await fill(page, 'Your old password', PASSWORD)
  await fill(page, 'Type in your new password', NEW_PASSWORD)
  await fill(page, 'Re-type in your new password', NEW_PASSWORD)
  await press(page, 'Change password')
  await page.goBack()
  await page.getByText('Delete my account').click()
  await page.getByRole('textbox').fill('del')
  await letAnswer()
  // The late answer must neither move the user away nor empty the field; the message waits until
  // they go back.
  await expect(page.getByRole('textbox')).toHaveValue('del')
  await page.goBack()
  await expect(page.getByText('Your password has been changed')).toBeVisible()
})

test('a change that the server refuses can be tried again', async ({ page, gateway }) => {
  // Without a count the call is dropped at each attempt, so this test ends at the form and not at
  // a changed password.
  await gateway.addFault({ call: 'POST /v2/user/password', drop: true })
  await page.goto('/account/password_change')
  await fill(page, 'Your old password', PASSWORD)
  await fill(page, 'Type in your new password', NEW_PASSWORD)
  await fill(page, 'Re-type in your new password', NEW_PASSWORD)
  await press(page, 'Change password')
  await expect(page.getByText('your change was not saved')).toBeVisible()
  await press(page, 'Change password')
  await expect(page.getByRole('textbox', { name: 'Your old password' })).toBeVisible()
})
