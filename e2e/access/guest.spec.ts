/*
 * Follows guests through entry, registration, login and logout, and checks that their session and
 * a registered user's never mix on one device. The first tests start with `enterAsGuest` and
 * mostly go on with `beginRegistration`. Those in the group below begin as the employee, whose
 * session `endSession` makes unusable before `followMenuLink` brings in a guest. The audits and
 * forms left behind then show whose data survived.
 */
import type { Page } from '@playwright/test'
import { PASSWORD, PEOPLE } from '../../gateway/data/accounts'
import { MILL_YARD, RIVERSIDE } from '../../gateway/data/sites'
import { auditInvites } from '@/modules/Audits/mocks/bodies'
import { AuditPages, FLOORS } from '../support/auditPages'
import type { GatewayControl } from '../support/gateway'
import { holdCall } from '../support/holdCall'
import { LoginPage } from '../support/loginPage'
import { pauseAfterPresses } from '../support/pauseAfterPresses'
import { expect, test } from '../support/test'

const CONVERSION = 'POST /v2/user/guesttoregisteruser'

test.use({ signedInAs: null })
// Triples the time limit for these tests, since most of them pass through several logins and page
// loads.
test.slow()

/**
 * Without `exact`, the name "Continue" would also match "Continue as guest", and Playwright
 * refuses to click when several elements match.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()
/**
 * "Password" would otherwise match "Confirm password" as well.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true })

/**
 * Ends on the home page with Mill Yard as the current site. Later checks for that name rely on
 * this choice.
 */
async function enterAsGuest(page: Page) {
  await page.goto('/account/information')
  await press(page, 'Continue as guest')
  await press(page, 'Continue')
  await page.getByRole('group', { name: MILL_YARD.name }).getByRole('button', { name: 'Select' }).click()
  await expect(page).toHaveURL('/home')
}

/**
 * Needs a guest's session, as the account page must offer "Register or login". Where it ends
 * depends on the address: an unknown one leads to the registration form, a known one to the notice
 * that an account exists.
 */
async function beginRegistration(page: Page, email: string) {
  await page.goto('/account')
  await press(page, 'Register or login')
  await field(page, 'Email address').fill(email)
  await press(page, 'Continue')
}

test('a guest becomes a registered user and goes on where they were', async ({ page, gateway }) => {
  // Only the first conversion is refused. The gateway's own `Message` has to reach the user, and
  // the second "Sign up" must work with the fields as they are.
  await gateway.addFault({ call: CONVERSION, status: 409, body: { Message: 'Guests are closed' }, times: 1 })
  await enterAsGuest(page)
  await beginRegistration(page, 'sam.oduya@example.com')
  await field(page, 'First Name').fill('Sam')
  await field(page, 'Last Name').fill('Oduya')
  await field(page, 'Password').fill(PASSWORD)
  await field(page, 'Confirm password').fill(PASSWORD)
  await press(page, 'Sign up')
  await expect(page.getByText('Guests are closed')).toBeVisible()

  await press(page, 'Sign up')
  await expect(page.getByText('Thank You')).toBeVisible()
  await pauseAfterPresses(page)
  await press(page, 'Continue')
  await expect(page).toHaveURL('/account')
  await expect(page.getByText('Sam Oduya')).toBeVisible()
  // Going back twice leads from the account page over "Thank You" straight to home. No step of the
  // registration form may remain in the history between them.
  await page.goBack()
  await expect(page.getByText('Thank You')).toBeVisible()
  await page.goBack()
  await expect(page).toHaveURL('/home')
  await page.goto('/account')
  await expect(page.getByText(MILL_YARD.name).first()).toBeVisible()
})

test('a guest who has an account signs in and keeps the site', async ({ page, gateway }) => {
  await enterAsGuest(page)
  await beginRegistration(page, PEOPLE.employee.email)
  await expect(page.getByText('There is already an account with this email')).toBeVisible()
  await press(page, 'Already have an account? Login')
  await press(page, 'Continue')
  const password = page.getByRole('textbox', { name: 'Password' })
  await password.fill('Wrong-Guess-1')
  await press(page, 'Log in')
  await expect(page.getByText('These credentials do not match')).toBeVisible()

  await password.fill(PASSWORD)
  // Typing has to clear the refusal, so that it isn't taken for the answer to the next attempt.
  await expect(page.getByText('These credentials do not match')).toBeHidden()
  // A broken connection must give the general message instead of blaming the credentials, and the
  // password must stay for the next press.
  await gateway.addFault({ call: 'POST /v2/oauth/token', drop: true, times: 1 })
  await press(page, 'Log in')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await press(page, 'Log in')
  await expect(page).toHaveURL('/account')
  await expect(page.getByText('Emma Laurent')).toBeVisible()
  await expect(page.getByRole('listitem').filter({ hasText: 'Current site' })).toContainText(MILL_YARD.name)
})

test('a guest who signs in is told when the site does not follow', async ({ page, gateway }) => {
  await enterAsGuest(page)
  await beginRegistration(page, PEOPLE.employee.email)
  await press(page, 'Already have an account? Login')
  await press(page, 'Continue')
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD)
  // The login itself succeeds and only the change of site fails, each time it is tried. The user
  // has to see the error and still be signed in.
  await gateway.addFault({ call: 'POST /v1/sites/switch/*', drop: true })
  await press(page, 'Log in')
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await expect(page.getByText('Emma Laurent')).toBeVisible()
})

test('who signs in while a guest’s entry is on its way stays signed in', async ({ page }) => {
  // Held back until Emma is signed in, the guest's session arrives last. It must not replace hers.
  const letAnswer = await holdCall(page, '/v3/registrations/guestusers')
  await page.goto('/account/information')
  await press(page, 'Continue as guest')
  await press(page, 'Already have an account? Login')
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(page.getByText('Emma')).toBeVisible()
  await letAnswer()
  await page.goto('/account')
  await expect(page.getByText('Emma Laurent')).toBeVisible()
})

/** Users of a workplace portal have no refresh token. */
const endSession = (page: Page) =>
  page.evaluate(() => {
    // With no refresh token and an expiry long past, the session can't be renewed, so the next
    // load leads to the login page.
    localStorage.removeItem('refreshToken')
    localStorage.setItem('accessTokenValidTill', '1')
  })

async function followMenuLink(page: Page, gateway: GatewayControl) {
  // With an empty list there is no legal document to acknowledge on the way to the menu. The fault
  // has no `times`, so it also holds for later logins in the same test.
  await gateway.addFault({ call: 'GET /v1/legaldocuments', status: 200, body: { documents: [] } })
  await page.goto(`/module_redirect/FR/${RIVERSIDE.code}/menu`)
  await expect(page).toHaveURL('/menu')
}

/** Keeps the device's cache busy until the page is closed, so that it can't be emptied. */
const holdCache = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(resolve => {
        const opening = indexedDB.open('app_cache')
        opening.addEventListener('success', () => {
          // A `readwrite` transaction makes other writers of the same store wait until it ends.
          const records = opening.result.transaction('entries', 'readwrite').objectStore('entries')
          // IndexedDB ends a transaction once it has no requests left. Each finished count
          // therefore starts the next one, which keeps it open as long as the tab lives.
          const readOn = () => records.count().addEventListener('success', readOn)
          readOn()
          // Resolves after the first count is requested, so the transaction is already in line
          // when the test goes on.
          resolve()
        })
      }),
  )

test.describe('while a user is away', () => {
  test.use({ signedInAs: 'employee' })

  test('a guest whom a menu link brings neither sees nor deletes their audits', async ({ page, gateway }) => {
    const audits = new AuditPages(page)
    await audits.open('Daily cleaning round')
    await audits.choice(FLOORS, 'Yes').check()
    await endSession(page)
    await page.reload()
    await expect(page).toHaveURL('/access/login')

    await followMenuLink(page, gateway)
    await audits.open('Daily cleaning round')
    await expect(audits.choice(FLOORS, 'Yes')).not.toBeChecked()
    // The guest answers the same question differently and then logs out. If both shared one store,
    // the user's "Yes" would be overwritten or deleted by now.
    await audits.choice(FLOORS, 'No').check()
    await page.goto('/account')
    await press(page, 'Log out')
    await press(page, 'Confirm')
    await expect(page).toHaveURL('/access/login')

    await new LoginPage(page).signIn(PEOPLE.employee.email)
    await expect(page.getByText('Emma')).toBeVisible()
    await audits.open('Daily cleaning round')
    await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  })

  test('a guest whose login is cut off goes on as a guest', async ({ page, context, gateway }) => {
    const audits = new AuditPages(page)
    await audits.open('Daily cleaning round')
    await audits.choice(FLOORS, 'Yes').check()
    await endSession(page)
    await followMenuLink(page, gateway)
    await beginRegistration(page, PEOPLE.helpdesk.email)
    await press(page, 'Already have an account? Login')
    await press(page, 'Continue')
    await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD)
    const otherTab = await context.newPage()
    // A plain text file of the same origin gives access to the app's database without starting the
    // client in this tab.
    await otherTab.goto('/robots.txt')
    await holdCache(otherTab)
    // The wait has to begin before the press, or the answer could pass unnoticed.
    const login = page.waitForResponse('**/v2/oauth/token*')
    await press(page, 'Log in')
    // The reload comes once the tokens have arrived in full but while the cache is still held,
    // which cuts the login off halfway.
    await (await login).finished()
    await page.reload()
    // Closing the tab ends the endless transaction and frees the cache for the reloaded page.
    await otherTab.close()
    await audits.open('Daily cleaning round')
    // Seeing "No" proves that the form has been drawn before "Yes" is found unchecked.
    await expect(audits.choice(FLOORS, 'No')).toBeVisible()
    await expect(audits.choice(FLOORS, 'Yes')).not.toBeChecked()
  })

  test('a guest in another tab leaves them their form', async ({ page, context, gateway }) => {
    const audits = new AuditPages(page)
    const place = page.getByRole('combobox', { name: 'Location *' })
    const path = `/audits/update/${auditInvites[0]!.id}`
    await page.goto(path)
    await audits.select('Location *', 'Forge, cellar')
    const otherTab = await context.newPage()
    await otherTab.goto('/account')
    await expect(otherTab.getByText('Emma Laurent')).toBeVisible()
    // The other tab must have finished its own calls as Emma before her session is ended under it.
    await otherTab.waitForLoadState('networkidle')
    await endSession(otherTab)
    await followMenuLink(otherTab, gateway)
    // The first tab is not touched, yet it has to drop the user's entry as soon as a guest takes
    // over the device.
    await expect(place).not.toHaveValue('Forge, cellar')
    await otherTab.goto('/account')
    await press(otherTab, 'Log out')

    await expect(page).toHaveURL('/access/login')
    await new LoginPage(page).signIn(PEOPLE.employee.email)
    // After the guest's logout the user returns to the same address and finds the location as they
    // had left it.
    await expect(page).toHaveURL(path)
    await expect(place).toHaveValue('Forge, cellar')
  })
})
