import { expect, test as base } from '@playwright/test'
import { decodeJwt } from 'jose'
import { randomUUID } from 'node:crypto'
import { PEOPLE, type Person } from '../../gateway/data/accounts'
import { WORLD_COOKIE } from '../../gateway/shared/world'
import { md5 } from '../../src/helpers/md5'
import { findNeighbouredTexts } from './findNeighbouredTexts'
import { GatewayControl } from './gateway'

export { expect }

interface Fixtures {
  /** The user who is signed in at the start: test.use({ signedInAs: 'helpdesk' }); null for none. */
  signedInAs: Person | null
  gateway: GatewayControl
}

async function storeSignIn(gateway: GatewayControl, person: Person) {
  const { email } = PEOPLE[person]
  const { access_token, refresh_token = '' } = await gateway.signIn(email)
  return Object.entries({
    accessToken: access_token,
    accessTokenValidTill: String(Number(decodeJwt(access_token).exp) * 1000),
    refreshToken: refresh_token,
    userEmail: email,
    lastUser: md5(email),
    currentGeoCode: 'FR',
    currentRegionCode: 'EU',
  }).map(([name, value]) => ({ name, value }))
}

/** Tests would find the announced texts twice on the page. Only those with a `Listener` keep the announcer. */
function removeAnnouncer() {
  addEventListener('DOMContentLoaded', () => {
    if (!('heard' in window)) document.getElementById('announcer')?.remove()
  })
}

/** Playwright blocks service workers by returning none, which the client would report in the console. */
const removeServiceWorkers = () => Reflect.deleteProperty(Navigator.prototype, 'serviceWorker')

/** Playwright's `test`, with a fixture for the local gateway. */
export const test = base.extend<Fixtures>({
  signedInAs: ['employee', { option: true }],

  gateway: async ({ playwright, baseURL }, provide) => {
    const world = randomUUID()
    const extraHTTPHeaders = { cookie: `${WORLD_COOKIE}=${world}` }
    const request = await playwright.request.newContext({ baseURL, extraHTTPHeaders })
    await provide(new GatewayControl(request, world))
    await request.dispose()
  },

  /**
   * Fails the test if a text that changes has neighbours in its element. Adds the client's console errors to the result
   * of a failed test, the latest first.
   */
  page: async ({ page, serviceWorkers }, provide, testInfo) => {
    const errors: string[] = []
    page.on('console', message => {
      if (message.type() === 'error') errors.unshift(message.text().split('\n', 1)[0]!)
    })
    await page.context().addInitScript(removeAnnouncer)
    if (serviceWorkers === 'block') await page.context().addInitScript(removeServiceWorkers)
    const texts = await findNeighbouredTexts(page.context())
    await provide(page)
    expect.soft(texts, 'Texts that change, but are not alone in their elements').toEqual([])
    if (testInfo.status === testInfo.expectedStatus || errors.length === 0) return
    await testInfo.attach('errors in the console', { body: errors.join('\n'), contentType: 'text/plain' })
  },

  storageState: async ({ baseURL, gateway, signedInAs }, provide) => {
    const cookie = {
      name: WORLD_COOKIE,
      value: gateway.world,
      domain: new URL(baseURL!).hostname,
      path: '/',
      expires: -1,
      httpOnly: false,
      secure: false,
      sameSite: 'Lax' as const,
    }
    const localStorage = signedInAs ? await storeSignIn(gateway, signedInAs) : []
    await provide({ cookies: [cookie], origins: [{ origin: baseURL!, localStorage }] })
  },
})
