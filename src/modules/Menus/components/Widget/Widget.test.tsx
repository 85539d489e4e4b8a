/*
 * Renders the home page widget in a browser against a local gateway, and checks its tiles, its
 * link and what it shows when a request fails. Before each test a new cookie value is set and a
 * user signs in; a test can then order faults from the gateway before it renders.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import type { TokenResponse } from '@/api/types'
import { renderInApp } from '@/components/testing/renderInApp'
import { i18n } from '@/languages/i18n'
import { defaultState } from '@/modules/Core/state/defaultState'
import { saveTokens } from '@/modules/Core/helpers/tokensHelpers'
import { Widget } from './Widget'

/** The test server also runs the local gateway. */
vi.hoisted(() => vi.stubEnv('APP_NAME', 'Lumora').stubEnv('API_HOST', window.location.origin))

const site = { id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a101', name: 'Riverside Campus' }
const core = { context: { ...defaultState.context, site } }

/**
 * Sends an instruction to the gateway. A 204 has no body, so parsing it as JSON would fail.
 */
async function steer(path: string, body: object) {
  const answer = await fetch(`/gateway/${path}`, { method: 'POST', body: JSON.stringify(body) })
  return answer.status === 204 ? undefined : ((await answer.json()) as unknown)
}

// The cookie comes first, as the browser sends it along with the sign-in.
beforeEach(async () => {
  document.cookie = `gateway-world=${crypto.randomUUID()}`
  saveTokens((await steer('sign-in', { email: 'emma.laurent@example.com' })) as TokenResponse)
  await i18n.loadNamespace('Menus')
})

/**
 * Locators look up their elements when used, so the tests can share them.
 */
const tiles = page.getByTestId('tile')
const noInfo = page.getByText('No info yet, come back later')
const seeAll = page.getByRole('link', { name: 'See all' })

test('the home page shows the first dishes of the day, and the way to the whole menu', async () => {
  await renderInApp(<Widget />, { core })
  await expect.element(tiles.first()).toHaveTextContent('SandwichesCheese and pickle')
  // Counted once the first tile is there, since elements() doesn't wait.
  expect(tiles.elements()).toHaveLength(3)
  await expect.element(seeAll).toHaveAttribute('href', expect.stringMatching(/^\/menus\/.+\/products$/))

  await page.getByRole('button', { name: 'The Orangery' }).click()
  await page.getByRole('option', { name: 'Soup Station' }).click()
  await expect.element(noInfo).toBeVisible()
  expect(seeAll.elements()).toHaveLength(0)
})

test.each(['GET /v1/menu/facility/list', 'GET /v3/facilities/*/menu'])(
  'without an answer to %s there is no info yet',
  async call => {
    // Ordered before rendering, which sends the requests.
    await steer('faults', { call, status: 503 })
    await renderInApp(<Widget />, { core })
    await expect.element(page.getByTestId('tile-placeholders')).not.toBeInTheDocument()
    await expect.element(noInfo).toBeVisible()
  },
)
