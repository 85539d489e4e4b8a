/*
 * Ends a session in the middle of unsent work and checks what is there after the next login. To
 * end it, the tests have the gateway refuse one token refresh and mark the stored access token as
 * expired, so that the next call of the client fails to renew it. Unsent input must return for the
 * same user, stay hidden from others and vanish after leaving the form or signing out. The order
 * matters throughout: pending calls of the page have to settle before the session ends, or they
 * would discover it instead of the step under test.
 */
import type { Locator, Page } from '@playwright/test'
import { PEOPLE } from '../gateway/data/accounts'
import { auditInvites } from '@/modules/Audits/mocks/bodies'
import { attachPhoto } from './support/attachPhoto'
import { AuditPages, FLOORS } from './support/auditPages'
import type { GatewayControl } from './support/gateway'
import { LightRequestForm } from './support/lightRequestForm'
import { LoginPage } from './support/loginPage'
import { RequestForm } from './support/requestForm'
import { expect, test } from './support/test'

const REFRESH = 'POST /v2/oauth/token'

const login = (page: Page) => page.getByRole('heading', { name: 'Welcome to Kestra' })

/** The client notices the end of its session with the next call. */
async function endSession(page: Page, gateway: GatewayControl) {
  // The refusal has to be in place before the token expires. Otherwise a call in between could
  // renew the session, and nothing would end.
  await gateway.addFault({ call: REFRESH, status: 400, times: 1 })
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
}

/** In one step: a call of the page itself must not be the one that finds the session ended. */
async function submitAfterEnd(submit: Locator, gateway: GatewayControl) {
  await gateway.addFault({ call: REFRESH, status: 400, times: 1 })
  // Both statements run in one task of the browser, so no timer or answer of the page can come
  // between them.
  await submit.evaluate((button: HTMLElement) => {
    localStorage.setItem('accessTokenValidTill', '1')
    button.click()
  })
  await expect(login(submit.page())).toBeVisible()
}

async function fillInWhileSessionEnds(page: Page, gateway: GatewayControl) {
  // The clock must be installed before the form opens, so that the timers of the page obey
  // fastForward.
  await page.clock.install()
  const form = new LightRequestForm(page, gateway)
  await form.open()
  await form.fillIn()
  await attachPhoto(page, 'lamp.png')
  await endSession(page, gateway)
  // Nothing is clicked here. Moving the clock on by five minutes lets the timers of the page run,
  // and the login appears without any action of the user.
  await page.clock.fastForward('05:00')
  await expect(login(page)).toBeVisible()
  return form
}

test.describe('a form whose session ends', () => {
  test.use({ signedInAs: 'helpdesk' })

  test('is as it was once its user is back, also when signing in has led away', async ({ page, gateway }) => {
    const form = await fillInWhileSessionEnds(page, gateway)
    // The reload drops whatever was only in memory, so title and photo have to come back from
    // storage.
    await page.reload()
    await new LoginPage(page).signIn(PEOPLE.helpdesk.email)
    await expect(form.title).toHaveValue('A broken lamp')
    await expect(page.getByRole('button', { name: 'lamp.png', exact: true })).toBeVisible()

    // Leaving the form by a link gives it up, unlike the end of a session, so the input must not
    // return.
    await page.getByRole('link', { name: 'Account' }).click()
    // The device forgets what the user has left a moment later.
    await page.waitForTimeout(1000)
    await page.reload()
    await page.goto('/light_service_request/create')
    await expect(form.title).toHaveValue('')
  })

  test('shows another user nothing of it', async ({ page, gateway }) => {
    const form = await fillInWhileSessionEnds(page, gateway)
    // The same device now has a different user. The form opens for them too, but has to be empty.
    await new LoginPage(page).signInAtIdentityGateway(PEOPLE.singleSignOn.email)
    await expect(form.title).toHaveValue('')
  })

  test('stays in another tab too, unless its user has signed out', async ({ page, context, gateway }) => {
    const form = new LightRequestForm(page, gateway)
    await form.open()
    await form.fillIn()
    // Tabs of one context share localStorage, so what happens to the session in one of them
    // reaches the other.
    const otherTab = await context.newPage()
    await otherTab.goto('/account')
    await expect(otherTab.getByText('Priya Shah')).toBeVisible()
    // A call that finds the session ended must not be cut off by the reload.
    await otherTab.waitForLoadState('networkidle')
    await endSession(otherTab, gateway)
    await otherTab.reload()
    // The first tab has not been touched, yet has to follow the second one to the login and, after
    // signing in there, back to its form.
    await expect(login(page)).toBeVisible()
    await new LoginPage(otherTab).signIn(PEOPLE.helpdesk.email)
    await expect(form.title).toHaveValue('A broken lamp')

    await otherTab.goto('/account')
    // Signing out is a decision of the user, so here the input is discarded. The same login as
    // before now finds an empty title.
    await otherTab.getByRole('button', { name: 'Log out' }).click()
    await expect(login(page)).toBeVisible()
    await new LoginPage(otherTab).signIn(PEOPLE.helpdesk.email)
    await expect(form.title).toHaveValue('')
  })
})

test('a request whose sending finds the session ended goes out once its user is back', async ({
  page,
  gateway,
}) => {
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', { title: 'The tap drips', description: 'Since Monday' })
  await submitAfterEnd(form.submit, gateway)
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  // The login leads back to the summary, but sends nothing by itself. The user has to submit
  // again.
  await expect(form.row('Title')).toContainText('The tap drips')
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
})

test.describe('a user of single sign-on', () => {
  test.use({ signedInAs: 'singleSignOn' })

  test('goes back from a summary to its form after signing in again', async ({ page, gateway }) => {
    const form = new LightRequestForm(page, gateway)
    await form.open()
    await form.fillIn()
    await form.next.click()
    await submitAfterEnd(form.submit, gateway)
    await new LoginPage(page).signInAtIdentityGateway(PEOPLE.singleSignOn.email)
    await expect(form.submit).toBeVisible()
    // Signing in at the identity gateway leaves the client and loads it anew. The step back must
    // still reach the form behind the summary, not a page of the login.
    await page.goBack()
    await expect(form.title).toHaveValue('A broken lamp')
  })
})

test('a phone number in its dialog and an audit’s new place are there again too', async ({
  page,
  gateway,
}) => {
  const comeBack = async () => {
    await expect(login(page)).toBeVisible()
    await new LoginPage(page).signIn(PEOPLE.employee.email)
  }
  await page.goto('/account')
  await page.getByText(PEOPLE.employee.mobile!).click()
  const phone = page.getByRole('dialog').getByRole('textbox')
  await phone.fill('+33 7 98 76 54 32')
  // A call of the page itself must not be the one that finds the session ended.
  await page.waitForLoadState('networkidle')
  await endSession(page, gateway)
  // The session has ended unnoticed so far, and saving the number is the call that finds out.
  await page.getByRole('button', { name: 'Confirm' }).click()
  await comeBack()
  // The dialog has to open again by itself with the number that was typed, and the second Confirm
  // saves it.
  await expect(phone).toHaveValue('+33 7 98 76 54 32')
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(phone).toBeHidden()

  const audits = new AuditPages(page)
  await page.goto(`/audits/update/${auditInvites[0]!.id}`)
  await audits.select('Location *', 'Forge, cellar')
  // Selecting a location loads its assets. That call must not be the one that fails.
  await page.waitForLoadState('networkidle')
  await endSession(page, gateway)
  await audits.submit.click()
  await comeBack()
  // The new location was chosen but not saved, so it can't come from the gateway and must have
  // been kept on the device.
  await expect(page.getByRole('combobox', { name: 'Location *' })).toHaveValue('Forge, cellar')
  await audits.submit.click()
  await expect(page.getByText('Location changed')).toBeVisible()
})

test('an unsent audit outlives the failed login of somebody else', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.open('Daily cleaning round')
  await audits.choice(FLOORS, 'Yes').check()
  await page.waitForLoadState('networkidle')
  await endSession(page, gateway)
  await page.reload()
  await expect(login(page)).toBeVisible()
  // This login fails with an error. An attempt that signs nobody in must not clear what the
  // employee left behind.
  await new LoginPage(page).signIn(PEOPLE.manager.email)
  await expect(page.getByText('Something went wrong')).toBeVisible()

  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
})

test('an unsent audit outlives a phone that has deleted all but its database', async ({ page }) => {
  const audits = new AuditPages(page)
  // Clearing localStorage removes the login but leaves IndexedDB alone. The client has to be
  // loaded again to notice, and the tile at the end shows that the new login is complete before a
  // test goes on.
  const loseStorage = async () => {
    await page.evaluate(() => localStorage.clear())
    await page.goto('/audits')
    await expect(login(page)).toBeVisible()
    await new LoginPage(page).signIn(PEOPLE.employee.email)
    await expect(audits.tile('Daily cleaning round').first()).toBeVisible()
  }
  await page.goto('/home')
  // A login of the client itself, which leaves its mark in the database.
  await loseStorage()
  await audits.open('Daily cleaning round')
  await audits.choice(FLOORS, 'Yes').check()
  // The answer was given after the first loss and is not submitted, so after the second one only
  // the database can still hold it.
  await loseStorage()
  await audits.open('Daily cleaning round')
  await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
})
