/*
 * Tests how the app starts on a phone in two awkward states: with an expired token while the phone
 * reports no connection, and with a service worker still registered from a visit without the
 * phone.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

const greeting = /^Good (morning|afternoon|evening)/

test('a phone behind a firewall, which calls itself offline, shows what the gateway sends', async ({
  page,
  gateway,
}) => {
  await new Phone(page).install({ isConnected: false })
  // A negative lifetime yields a token that has already expired. The normal lifetime is set again
  // before the page opens, so that a renewed token is valid.
  await gateway.setTokenLifetime(-10)
  const { access_token } = await gateway.signIn(PEOPLE.employee.email)
  await gateway.setTokenLifetime(3600)
  await page.addInitScript(expired => {
    localStorage.setItem('accessToken', expired)
    localStorage.setItem('accessTokenValidTill', '1')
  }, access_token)
  await page.goto('/notifications')
  await expect(page.getByRole('listitem').first()).toBeVisible()
  expect(await gateway.callsOf('POST /v2/oauth/token')).toHaveLength(1)
})

test.describe('the service worker of an earlier version', () => {
  test.use({ serviceWorkers: 'allow' })

  test('goes with the first start of this one', async ({ page }) => {
    await page.goto('/')
    // The worker must control the page before the phone is installed, or there would be nothing to
    // remove.
    await page.waitForFunction(() => navigator.serviceWorker.controller)
    await new Phone(page).install()
    await page.goto('/')
    await expect(page.getByText(greeting)).toBeVisible()
    const countWorkers = () =>
      page.evaluate(async () => (await navigator.serviceWorker.getRegistrations()).length)
    await expect.poll(countWorkers).toBe(0)
    // A worker that is unregistered keeps control of pages already open, so only a new load can
    // show that it has gone.
    await page.goto('/')
    await expect(page.getByText(greeting)).toBeVisible()
    expect(await page.evaluate(() => navigator.serviceWorker.controller)).toBeNull()
    expect(await countWorkers()).toBe(0)
  })
})
