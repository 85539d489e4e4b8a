/*
 * Checks how a session begins and how it survives an access token that has run out. Tests make the
 * token run out by overwriting its stored end time, then cause a renewal by navigating, loading
 * the page or moving the clock. Local storage is shared by the tabs of one context, so a change
 * made in one tab holds for the other. Faults and routes on the token call delay, refuse or break
 * the renewal, and the user's name or a page title shows that the session is still alive.
 */
import type { Page, Route } from '@playwright/test'
import { PEOPLE } from '../gateway/data/accounts'
import { LoginPage } from './support/loginPage'
import { expect, test } from './support/test'

const REFRESH = 'POST /v2/oauth/token'
const TOKEN_URL = /\/v2\/oauth\/token/

test.describe('a user who is not signed in', () => {
  test.use({ signedInAs: null })

  test('signs in with e-mail and password', async ({ page }) => {
    await new LoginPage(page).signIn(PEOPLE.employee.email)
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Emma')).toBeVisible()
  })

  // The second one takes a new token for one that is about to expire.
  for (const [lead, seconds] of Object.entries({ 'three hours': 10_800, 'nearly an hour': 3597 }))
    test(`signs in on a device whose clock is ${lead} ahead, and stays`, async ({ page, gateway }) => {
      // The clock has to be replaced before the client loads, so that it reads the shifted time
      // from the start. 3597 seconds is three seconds short of an hour.
      await page.clock.install({ time: Date.now() + seconds * 1000 })
      await new LoginPage(page).signIn(PEOPLE.employee.email)
      await expect(page.getByText('Emma')).toBeVisible()
      await page.reload()
      await expect(page.getByText('Emma')).toBeVisible()
      await page.getByRole('link', { name: 'notifications' }).click()
      await expect(page).toHaveTitle(/^Notifications/)
      // Bounds the renewals: a client that judged each new token by its own wrong clock would
      // renew again and again.
      expect((await gateway.callsOf(REFRESH)).length).toBeLessThan(4)
    })

  test('signs in at the identity gateway of their organisation', async ({ page }) => {
    await new LoginPage(page).signInAtIdentityGateway(PEOPLE.singleSignOn.email)
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Oscar')).toBeVisible()
  })
})

const runOut = (page: Page) => page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))

test.describe('when the access token has run out', () => {
  test('two tabs never renew it with the same refresh token', async ({ page, context, gateway }) => {
    await page.goto('/')
    await expect(page.getByText('Emma')).toBeVisible()
    const otherTab = await context.newPage()
    await otherTab.goto('/')
    await expect(otherTab.getByText('Emma')).toBeVisible()
    await runOut(page)
    // The delay keeps the first renewal open long enough for the other tab to want one as well.
    await gateway.addFault({ call: REFRESH, delay: 1000 })
    await Promise.all([page, otherTab].map(tab => tab.getByRole('link', { name: 'notifications' }).click()))
    for (const tab of [page, otherTab]) await expect(tab).toHaveTitle(/^Notifications/)
    const sent = (await gateway.callsOf(REFRESH)).map(({ body }) => body)
    // A set drops repeated texts. If both tabs sent the same body, it would hold 1 entry against 2
    // calls.
    expect(new Set(sent).size).toBe(sent.length)
  })

  test('a tab whose renewal is refused waits for the late one of another tab', async ({ page, context }) => {
    const otherTab = await context.newPage()
    for (const tab of [page, otherTab]) {
      await tab.goto('/')
      await expect(tab.getByText('Emma')).toBeVisible()
    }
    let deliver = () => {}
    // The promise hands its resolver to "deliver", so that the test decides when the held answer
    // goes out.
    const silence = new Promise<void>(resolve => (deliver = resolve))
    const answerLate = async (route: Route) => {
      // The request reaches the gateway at once and uses up the refresh token there. Only the
      // answer waits, which is why the other tab's renewal with the same token is refused.
      const response = await route.fetch()
      await silence
      await route.fulfill({ response })
    }
    // With one use, the route holds the first renewal and lets the second pass. The first response
    // that the context sees is therefore the refusal.
    await context.route(TOKEN_URL, answerLate, { times: 1 })
    // Either tab may be the first to renew the token. Then the other's renewal is refused.
    const refusal = context.waitForEvent('response', response => TOKEN_URL.test(response.url()))
    await runOut(page)
    await Promise.all([page, otherTab].map(tab => tab.getByRole('link', { name: 'notifications' }).click()))
    expect((await refusal).ok()).toBe(false)
    deliver()
    // The stored end time changes only when the late answer has been taken in. Loading the tabs
    // earlier would start them with the old token.
    await page.waitForFunction(() => localStorage.accessTokenValidTill !== '1')
    for (const tab of [page, otherTab]) {
      await tab.goto('/')
      await expect(tab.getByText('Emma')).toBeVisible()
    }
  })

  test('what a user is typing stays, also when it can’t be renewed at once', async ({ page, gateway }) => {
    // Timers must be under the test's control before the page sets them, or moving the clock
    // forward would not fire them.
    await page.clock.install()
    await page.goto('/account/password_change')
    const password = page.getByRole('textbox', { name: 'Your old password' })
    await password.fill('Something')
    await runOut(page)
    await gateway.addFault({ call: REFRESH, status: 503, times: 1 })
    // Moves the clock on by five minutes, so that the client's own timer, not the user, causes the
    // renewal that meets the 503.
    await page.clock.fastForward('05:00')
    await expect.poll(async () => (await gateway.callsOf(REFRESH)).length).toBeGreaterThan(0)
    await expect(password).toHaveValue('Something')
    await page.getByRole('link', { name: 'notifications' }).click()
    await expect(page).toHaveTitle(/^Notifications/)
  })

  const troubles = { 'that fails': { status: 503 }, 'that breaks off': { drop: true } }
  for (const [trouble, fault] of Object.entries(troubles))
    test(`a gateway ${trouble} signs nobody out`, async ({ page, gateway }) => {
      await gateway.addFault({ call: REFRESH, ...fault })
      // An init script runs before the page's own scripts on each load, so the client finds the
      // token ended from its first line on.
      await page.addInitScript(() => localStorage.setItem('accessTokenValidTill', '1'))
      await page.goto('/')
      const goOn = page.getByRole('button', { name: 'Retry' })
      await expect(goOn).toBeVisible()
      await gateway.clearFaults()
      // A pending request may succeed now, so that there is nothing to retry.
      await expect(async () => {
        // The button can vanish between the look and the click. The short limit ends such a click
        // quickly, and the whole block is tried again.
        if (await goOn.isVisible()) await goOn.click({ timeout: 1000 })
        await expect(page.getByText('Emma')).toBeVisible({ timeout: 5000 })
      }).toPass()
    })
})
