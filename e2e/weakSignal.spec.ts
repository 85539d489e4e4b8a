/*
 * Tests what the client shows when the gateway is silent or slow: stored data where there is some,
 * and otherwise a way to ask again. Most tests call `visit` first, while the gateway still
 * answers, and only then take the signal away or add a delay. Tokens are made to run out by
 * changing the stored time, without any waiting.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './support/test'

const SERVICES = 'GET /v1/sites/*/available-services'
const ACKNOWLEDGEMENTS = 'GET /v1/legaldocuments/acknowledgements'
/**
 * In milliseconds, and far longer than the longest timeout set here, which is 20 seconds.
 */
const FOREVER = 90_000

/** The phone reports a connection, but no call gets a response. */
const loseSignal = (page: Page) => page.route(/\/(api|tolv-api)\//, () => undefined)

const busPass = (page: Page) => page.getByText('On arrival and departure')
const retry = (page: Page) => page.getByRole('button', { name: 'Retry' })

/** Stores the data that the next visit starts from. */
async function visit(page: Page) {
  // The heading shows that the services have arrived; leaving earlier could leave the next visit
  // without them.
  await page.goto('/home')
  await expect(page.getByRole('heading', { name: 'Service request', exact: true })).toBeVisible()
}

for (const token of ['is still good', 'has run out'])
  test(`a gateway that never answers holds no page back that the device can show; the token ${token}`, async ({
    page,
  }) => {
    await visit(page)
    // The value is a time in milliseconds since 1970, so '1' is long past. As an init script it is
    // set again at each of the two page loads below.
    if (token === 'has run out')
      await page.addInitScript(() => localStorage.setItem('accessTokenValidTill', '1'))
    await loseSignal(page)
    await page.goto('/my_bus')
    await expect(busPass(page)).toBeVisible({ timeout: 6000 })
    await page.goto('/home')
    await expect(page.getByText('Emma')).toBeVisible({ timeout: 6000 })
  })

test('a token that runs out meanwhile holds the next page back no longer', async ({ page }) => {
  await visit(page)
  await loseSignal(page)
  // Changes the token's time under the open page, so the client meets it without a new start.
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
  await page.getByRole('link', { name: 'notifications' }).click()
  await expect(page.getByRole('heading', { name: 'Notifications', level: 1 })).toBeVisible({ timeout: 4000 })
})

test('the services of the last visit serve until the new ones are here', async ({ page, gateway }) => {
  await visit(page)
  // Without `times` the delay holds for both rounds, with the good token and the one that has run
  // out.
  await gateway.addFault({ call: SERVICES, delay: FOREVER })
  for (const token of ['good', 'run out']) {
    if (token === 'run out') await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
    await page.goto('/my_bus')
    await expect(busPass(page)).toBeVisible()
  }
})

test('a first visit whose services never come offers to ask for them again', async ({ page, gateway }) => {
  // No `visit` comes first, so there are no stored services to fall back on. The delay hits one
  // call only, and the retry succeeds.
  await gateway.addFault({ call: SERVICES, delay: FOREVER, times: 1 })
  await page.goto('/my_bus')
  await expect(page.getByText('data not loaded')).toBeVisible()
  await retry(page).click()
  await expect(busPass(page)).toBeVisible()
})

test('a document that comes late waits for what the user is typing', async ({ page, gateway }) => {
  await visit(page)
  // An empty list means that the user has acknowledged nothing, which sends them to the legal
  // page. That must not happen while they type, only at their next step.
  await gateway.addFault({
    call: ACKNOWLEDGEMENTS,
    delay: 5000,
    status: 200,
    body: { acknowledgements: [] },
  })
  // Starts to listen before the navigation that causes the call.
  const late = page.waitForResponse(/acknowledgements/)
  await page.goto('/account/password_change')
  const password = page.getByRole('textbox', { name: 'Your old password' })
  await password.fill('Something')
  await (await late).finished()
  // Gives the client time to act on the response. Checked at once, the field would still hold its
  // text even if the page were about to change.
  await page.waitForTimeout(1000)
  await expect(password).toHaveValue('Something')
  await page.getByRole('link', { name: 'notifications' }).click()
  await expect(page).toHaveURL('/access/legal')
})

test('lists and pages that never come offer to ask again', async ({ page, gateway }) => {
  await visit(page)
  await gateway.addFault({ call: 'GET /v1/events', delay: FOREVER })
  await page.goto('/events')
  await expect(page.getByText('data not loaded')).toBeVisible({ timeout: 20_000 })
  // The delay has no limit on its count, so without this the retry would hang as well.
  await gateway.clearFaults()
  await retry(page).click()
  await expect(page.getByTestId('tile').first()).toBeVisible()
})

test('a list that waited for a renewal without an answer comes with a retry', async ({ page, gateway }) => {
  await visit(page)
  await page.addInitScript(() => localStorage.setItem('accessTokenValidTill', '1'))
  // Only the first renewal hangs. The retry can then renew the token and load the list, with no
  // reload in between.
  await gateway.addFault({ call: 'POST /v2/oauth/token', delay: FOREVER, times: 1 })
  await page.goto('/events')
  await expect(page.getByText('data not loaded')).toBeVisible({ timeout: 20_000 })
  await retry(page).click()
  await expect(page.getByTestId('tile').first()).toBeVisible({ timeout: 5000 })
})
