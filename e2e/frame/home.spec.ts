/*
 * Checks what the home page shows when its answers are good, late, malformed or absent, and that
 * one failing part doesn't take the others with it. The greeting stands for the page as a whole,
 * the heading of the requests for one widget, and Retry for a part that failed. Faults are set
 * before the visit, and cleared before a retry that should succeed. Two groups of checks go beyond
 * that: how far the layout shifts while loading, and which main colour a site brings.
 */
import type { Page } from '@playwright/test'
import { MILL_YARD } from '../../gateway/data/sites'
import { expect, test } from '../support/test'

const SERVICES = 'GET /v1/sites/*/available-services'
const REQUESTS = 'GET /v1/servicerequests'

const greeting = (page: Page) => page.getByText(/^Good (morning|afternoon|evening)$/)
/**
 * Without exact, the name would match as a part and in any letter case, so a heading such as
 * “Service requests” would be found as well.
 */
const widget = (page: Page) => page.getByRole('heading', { name: 'Service request', exact: true })
/**
 * Clicks and expectations on a locator fail when it matches several elements, so tests that use
 * this one also notice a second part that offers a retry.
 */
const retry = (page: Page) => page.getByRole('button', { name: 'Retry' })

test('the home page greets the user and shows what the site’s modules bring', async ({ page }) => {
  await page.goto('/')
  await expect(page).toHaveURL('/home')
  await expect(greeting(page)).toBeVisible()
  await expect(page.getByText('Emma')).toBeVisible()
  await expect(widget(page)).toBeVisible()
})

test('a widget that can’t be drawn leaves the rest alone', async ({ page, gateway }) => {
  // Status 200 with an object as the title: the call succeeds and the widget fails only as it is
  // drawn.
  await gateway.addFault({
    call: REQUESTS,
    status: 200,
    body: { serviceRequests: [{ id: '1', displayTitle: {} }] },
  })
  await page.goto('/home')
  await expect(page.getByText('data not loaded')).toBeVisible()
  await expect(greeting(page)).toBeVisible()
})

test('server errors for all that only adds to the page leave it alone', async ({ page, gateway }) => {
  const paths = ['sites/user-available', 'user/theme', 'images', 'notifications', 'geolocation']
  const lists = ['contents/homepage', 'servicerequests', 'menus', 'facilities', 'events']
  for (const path of [...paths, ...lists]) await gateway.addFault({ call: `GET /v1/${path}`, status: 500 })
  await page.goto('/home')
  // Ten calls fail, but four messages are expected. The other failures must not be told to the
  // user in these words.
  await expect(page.getByText('data not loaded')).toHaveCount(4)
  // The greeting and the widget are judged once the network is at rest, so that failures that come
  // late have had their effect.
  await page.waitForLoadState('networkidle')
  await expect(greeting(page)).toBeVisible()
  await expect(widget(page)).toBeVisible()
})

test('without its services the site says so, on the home page and behind a link', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: SERVICES, drop: true })
  await page.goto('/home')
  await expect(greeting(page)).toBeVisible()
  await expect(page.getByText('data not loaded')).toBeVisible()

  await page.goto('/service_request')
  await expect(retry(page)).toBeVisible()
  // The fault has no limit of times, so without this the retry would fail as well.
  await gateway.clearFaults()
  await retry(page).click()
  await expect(page).toHaveTitle(/^Requests/)
})

/** How far the page has moved under the user since it was opened: 0 is not at all. */
function watchMoves() {
  // The function is sent to the browser as text and runs there before the scripts of the page, so
  // it can't use anything from outside its body. It runs for each new document, which starts the
  // sum at 0 again.
  let moved = 0
  // The buffered option also delivers shifts from before the observer was set up. The cast is
  // needed because the general type of an entry has no value.
  new PerformanceObserver(list => {
    for (const move of list.getEntries()) moved += (move as PerformanceEntry & { value: number }).value
  }).observe({ type: 'layout-shift', buffered: true })
  // A function is put on the window, not the number, so that the test reads the sum as it stands
  // at that moment.
  Object.assign(window, { getMoves: () => moved })
}

test.describe('nothing moves while the home page loads, the first time and later', () => {
  const NEWS = 'GET /v1/contents/homepage'
  // The two answers come at different times, after 600 and 1000 ms, so a part that hasn't kept the
  // right room for its content would push the rest about when it arrives. The second case does the
  // same with empty lists, where room that was kept may turn out not to be needed.
  const answers = {
    'with news and requests': [
      { call: NEWS, delay: 600 },
      { call: REQUESTS, delay: 1000 },
    ],
    'without either': [
      { call: NEWS, delay: 600, status: 200, body: { contents: [] } },
      { call: REQUESTS, delay: 1000, status: 200, body: { serviceRequests: [] } },
    ],
  }
  for (const [site, faults] of Object.entries(answers))
    test(site, async ({ page, gateway }) => {
      await page.addInitScript(watchMoves)
      for (const fault of faults) await gateway.addFault(fault)
      // Both visits use the same page, so the second one finds whatever the first has stored in
      // the browser. The name of the visit becomes the message of a failed expectation.
      for (const visit of ['first', 'second']) {
        await page.goto('/home')
        await expect(page.getByRole('button', { name: 'New request' })).toBeVisible()
        await page.waitForLoadState('networkidle')
        expect(await page.evaluate('getMoves()'), visit).toBeLessThan(0.01)
      }
    })
})

test('a widget that is tried again leaves the others in view', async ({ page, gateway }) => {
  const NEWS = 'GET /v1/contents/homepage'
  await gateway.addFault({ call: NEWS, status: 500 })
  await page.goto('/home')
  await expect(retry(page)).toBeVisible()
  await gateway.clearFaults()
  // The news now takes five seconds, which keeps the retried widget loading while the others are
  // looked at.
  await gateway.addFault({ call: NEWS, delay: 5000 })
  await retry(page).click()
  await expect(retry(page)).toBeHidden()
  // Unlike the expectations that wait, isVisible answers at once. A widget that vanished and came
  // back with the news would therefore be noticed.
  expect(await widget(page).isVisible()).toBe(true)
})

/**
 * A custom property is returned as it was written, not converted to rgb(), so the tests compare
 * the text, capital letters included. They poll because the colours may be set after the page has
 * opened.
 */
const primaryColour = (page: Page) =>
  page.evaluate(() => getComputedStyle(document.documentElement).getPropertyValue('--color-primary'))

test('each site has its own colours', async ({ page }) => {
  await page.goto('/sites')
  await expect.poll(() => primaryColour(page)).toBe('#1D5D9B')
  await page.getByRole('group', { name: MILL_YARD.name }).getByRole('button', { name: 'Select' }).click()
  await expect(page).toHaveURL('/home')
  await expect.poll(() => primaryColour(page)).toBe('#9C3B2E')
})

test('a colour that is none keeps nobody out', async ({ page, gateway }) => {
  // This is no colour in CSS, and the page has to open all the same.
  const settings = [{ key: 'mainColor', value: 'brand blue' }]
  await gateway.addFault({ call: 'GET /v1/user/theme', status: 200, body: { id: 't', name: 'T', settings } })
  await page.goto('/home')
  await expect(greeting(page)).toBeVisible()
})
