/*
 * Follows service requests in the list and in the widget on the home page. The first test meets
 * the tutorial, and the others skip it in a hook that runs before each of them. Delays, dropped
 * calls and errors on the list call show what the user sees while the data is late or missing.
 */
import type { Page } from '@playwright/test'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/servicerequests'
const RADIATOR = 'The radiator by the window stays cold'

const titles = (page: Page) => page.getByRole('main').getByRole('heading', { level: 2 })
const seeAll = (page: Page) => page.locator('#service-request-widget').getByRole('link', { name: 'See all' })
const goBack = (page: Page) => page.getByRole('button', { name: 'Return to the previous page' }).click()

test('a new user is told what requests are for, once', async ({ page }) => {
  await page.goto('/home')
  await seeAll(page).click()
  await expect(page.getByText('This is your workplace support hub')).toBeVisible()
  await page.getByRole('button', { name: 'Ok' }).click()
  await expect(page).toHaveURL('/service_request')
  await expect(page.getByText(RADIATOR)).toBeVisible()

  await page.goBack()
  await expect(page).toHaveURL('/home')
  await seeAll(page).click()
  // The second visit goes straight to the list, which shows that the tutorial has been remembered
  // as read.
  await expect(page.getByText(RADIATOR)).toBeVisible()
})

test.describe('a user who knows the requests', () => {
  test.beforeEach(({ page }) => skipTutorial(page))

  test('finds them by status and by words, and still so after a look at one', async ({ page }) => {
    await page.goto('/service_request')
    await expect(titles(page).filter({ hasText: 'bicycle pump' })).toBeVisible()

    await page.getByRole('button', { name: 'Closed' }).click()
    await expect(titles(page).filter({ hasText: 'bicycle pump' })).toBeHidden()
    // Case doesn't matter, and each word may be just a part: "ANTS" finds "Ants", and "wind" finds
    // "window".
    await page.getByRole('searchbox', { name: 'Search' }).fill('ANTS wind')
    // Given an array, toHaveText also checks the number of headings, so no other request may be
    // left in the list.
    await expect(titles(page)).toHaveText(['Ants near the window'])

    await titles(page).click()
    await expect(page.getByText('They come in through the frame.')).toBeVisible()
    await goBack(page)
    // Both the status filter and the search text must have outlived the visit to the request.
    await expect(titles(page)).toHaveText(['Ants near the window'])
    // "frame" occurs in the description of the request that was just read, but not in its title,
    // and the search doesn't find it.
    await page.getByRole('searchbox', { name: 'Search' }).fill('frame')
    await expect(page.getByText('Your selection did not return any result.')).toBeVisible()
  })

  test('sees placeholders while the list is on its way', async ({ page, gateway }) => {
    // The delay keeps the placeholders on the page long enough to be counted.
    await gateway.addFault({ call: LIST, delay: 3000 })
    await page.goto('/service_request')
    const placeholders = page.getByTestId('service-requests-loading').getByRole('listitem')
    await expect(placeholders).toHaveCount(10)
    await expect(page.getByText(RADIATOR)).toBeVisible()
    await expect(placeholders).toHaveCount(0)
  })

  test('asks again for a list that did not come', async ({ page, gateway }) => {
    await gateway.addFault({ call: LIST, drop: true, times: 1 })
    await page.goto('/service_request')
    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(page.getByText(RADIATOR)).toBeVisible()
  })

  test('finds the newest three on the home page, and the way back there', async ({ page }) => {
    await page.goto('/home')
    const widget = page.locator('#service-request-widget')
    // The first heading is the widget's own title, so four headings stand for three requests.
    await expect(widget.getByRole('heading', { level: 2 })).toHaveText([
      'Service request',
      RADIATOR,
      'Water under the sink in the tea kitchen',
      'The projector shows no picture',
    ])
    await widget.getByText(RADIATOR).click()
    // The parameter in the address records where the user came from, and the page's back button
    // then leads home instead of to the list.
    await expect(page).toHaveURL(/\/details\?fromWidget=1$/)
    await goBack(page)
    await expect(page).toHaveURL('/home')
  })

  test('sees a new status on the home page while it is open', async ({ page, gateway }) => {
    const request = page.locator('#service-request-widget').getByRole('group', { name: RADIATOR })
    // The clock has to be replaced before the page loads, so that the timers of the page run on
    // it.
    await page.clock.install()
    await page.goto('/home')
    await expect(request).toContainText('Open')
    await gateway.setRequestStatus(RADIATOR, 'Completed')
    // Four minutes and a second pass at once. The page isn't reloaded, so the new status can only
    // come from the widget asking again by itself.
    await page.clock.fastForward('04:01')
    await expect(request).toContainText('Closed')
  })

  test('learns on the home page that they did not come, and can go on', async ({ page, gateway }) => {
    // The fault has no limit, so further attempts fail as well. The button for a new request must
    // not depend on the list.
    await gateway.addFault({ call: LIST, status: 503 })
    await page.goto('/home')
    await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
    await expect(page.getByRole('button', { name: 'New request' })).toBeVisible()
  })
})
