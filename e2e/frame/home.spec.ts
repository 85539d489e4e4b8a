import type { Page } from '@playwright/test'
import { MILL_YARD } from '../../gateway/data/sites'
import { expect, test } from '../support/test'

const SERVICES = 'GET /v1/sites/*/available-services'
const REQUESTS = 'GET /v1/servicerequests'

const greeting = (page: Page) => page.getByText(/^Good (morning|afternoon|evening)$/)
const widget = (page: Page) => page.getByRole('heading', { name: 'Service request', exact: true })
const retry = (page: Page) => page.getByRole('button', { name: 'Retry' })

test('the home page greets the user and shows what the site’s modules bring', async ({ page }) => {
  await page.goto('/')
  await expect(page).toHaveURL('/home')
  await expect(greeting(page)).toBeVisible()
  await expect(page.getByText('Emma')).toBeVisible()
  await expect(widget(page)).toBeVisible()
})

test('a widget that can’t be drawn leaves the rest alone', async ({ page, gateway }) => {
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
  await expect(page.getByText('data not loaded')).toHaveCount(4)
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
  await gateway.clearFaults()
  await retry(page).click()
  await expect(page).toHaveTitle(/^Requests/)
})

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
  const settings = [{ key: 'mainColor', value: 'brand blue' }]
  await gateway.addFault({ call: 'GET /v1/user/theme', status: 200, body: { id: 't', name: 'T', settings } })
  await page.goto('/home')
  await expect(greeting(page)).toBeVisible()
})
