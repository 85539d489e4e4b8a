/*
 * Registers new users, from the e-mail address through the personal details to the first sign-in,
 * and checks what happens when a registration is refused, lost or late. Everything starts signed
 * out. The two helpers fill the form in its order, address first and details second, and leave the
 * sending to the test, so that each can look at the form before and after "Sign up". The calls the
 * gateway recorded show what was really sent.
 */
import type { Page } from '@playwright/test'
import { PASSWORD, PEOPLE } from '../../gateway/data/accounts'
import { MILL_YARD } from '../../gateway/data/sites'
import { holdCall } from '../support/holdCall'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

const REGISTRATION = 'POST /v4/registrations/users'
const NEWCOMER = 'sam.oduya@example.com'

test.use({ signedInAs: null })

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

/**
 * Stops right after "Continue", without waiting for the details, because a known address leads to
 * an error message instead of the next fields.
 */
async function enterEmail(page: Page, email: string) {
  await page.goto('/access/login')
  await press(page, 'Register')
  await expect(page).toHaveURL('/account/information')
  await field(page, 'Email address').fill(email)
  await press(page, 'Continue')
}

/**
 * Without a confirmation the password is typed twice, so a bare call gives a matching pair, while
 * { confirmation: 'another' } gives a mismatch. It doesn't press "Sign up".
 */
async function enterDetails(
  page: Page,
  { password = PASSWORD, confirmation }: { password?: string; confirmation?: string } = {},
) {
  await field(page, 'First Name').fill('Sam')
  await field(page, 'Last Name').fill('Oduya')
  await field(page, 'Password').fill(password)
  await field(page, 'Confirm Password').fill(confirmation ?? password)
}

test('a new user registers, signs in, reads the policy, chooses a site and arrives', async ({ page }) => {
  await enterEmail(page, NEWCOMER)
  await expect(field(page, 'First Name')).toBeFocused()
  await enterDetails(page)
  await press(page, 'Sign up')

  await expect(page.getByText('Thank you for registering')).toBeVisible()
  // The address is carried over to the login form, so only the password is left to type.
  await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue(NEWCOMER)
  await press(page, 'Continue')
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD)
  await press(page, 'Login')

  await expect(page.getByRole('heading', { name: 'Privacy Policy' })).toBeVisible()
  await press(page, 'Read Privacy Policy')
  await expect(page.getByText('We keep your name')).toBeVisible()
  await press(page, 'Continue')

  await press(page, "Let's go")
  await page.getByRole('group', { name: MILL_YARD.name }).getByRole('button', { name: 'Select' }).click()
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Sam')).toBeVisible()
})

test('an e-mail that has an account is told apart before anything else is asked', async ({ page }) => {
  // The address belongs to an existing account, so the check must come before the name and
  // password fields are shown.
  await enterEmail(page, PEOPLE.employee.email)
  await expect(page.getByText('There is already an account with this email')).toBeVisible()
  await expect(field(page, 'First Name')).toBeHidden()
})

test('a refused registration says so, keeps what was typed and can be sent again', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: REGISTRATION, status: 500, times: 1 })
  await enterEmail(page, NEWCOMER)
  // Tests two rules at once: the confirmation differs, and the password has a blank at either end.
  await enterDetails(page, { password: ` ${PASSWORD} `, confirmation: 'another' })
  await press(page, 'Sign up')
  await expect(page.getByText('The password and confirm password don’t match')).toBeVisible()
  // The mismatch is found in the page, so no call may have gone out yet.
  expect(await gateway.callsOf(REGISTRATION)).toEqual([])

  // Typed without blanks, this matches the password field that still has them, so the comparison
  // ignores them.
  await field(page, 'Confirm Password').fill(PASSWORD)
  await press(page, 'Sign up')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(field(page, 'First Name')).toHaveValue('Sam')

  await press(page, 'Sign up')
  await expect(page.getByText('Thank you for registering')).toBeVisible()
  // The first recorded call is the one that got the 500; the second is the one to look at. Its
  // password has lost the blanks.
  const [, sent] = await gateway.callsOf(REGISTRATION)
  expect(JSON.parse(sent!.body)).toEqual({
    email: NEWCOMER,
    firstName: 'Sam',
    lastName: 'Oduya',
    password: PASSWORD,
  })
})

test('a registration whose answer got lost is found again', async ({ page, gateway }) => {
  // The gateway carries out the registration and only the answer is lost. The page can't tell this
  // from a failure, so the second attempt meets the account that the first one made.
  await gateway.addFault({ call: REGISTRATION, drop: 'afterwards', times: 1 })
  await enterEmail(page, NEWCOMER)
  await enterDetails(page)
  await press(page, 'Sign up')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press(page, 'Sign up')
  await expect(page.getByText('There is already an account with this email')).toBeVisible()
})

test('a late registration leaves the address of who has signed in since', async ({ page }) => {
  // Keeps the registration's answer back while somebody else signs in on the same page.
  const letAnswer = await holdCall(page, '/v4/registrations/users')
  await enterEmail(page, NEWCOMER)
  await enterDetails(page)
  await press(page, 'Sign up')
  await press(page, 'Already have an account? Login')
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(page.getByText('Emma')).toBeVisible()
  await letAnswer()
  await expect(page).toHaveURL('/home')
  // The answer to the registration must not write the newcomer's address over that of the user who
  // is now signed in.
  expect(await page.evaluate(() => localStorage.getItem('userEmail'))).toBe(PEOPLE.employee.email)
})

test('blanks around a password don’t count towards its length', async ({ page }) => {
  await enterEmail(page, NEWCOMER)
  // Eight characters with the blanks but four without, so a check of the raw length would count
  // twice as many.
  await enterDetails(page, { password: '  Ab1!  ' })
  await expect(page.getByRole('button', { name: 'Sign up' })).toHaveAttribute('aria-disabled', 'true')
})
