/*
 * Breaks one thing at a time, be it an answer, a script file, the drawing of a part or the whole
 * connection, and checks what the user is told and how they get on. Answers are broken by faults
 * at the gateway, files by routes of the page, and the connection by the browser context. The
 * order matters: a fault or route has to be in place before the step that loads, and is lifted
 * before a retry that should succeed.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/test'

// The test of the lost connection waits for a service worker to control the page, so workers must
// be allowed here. The group about the connection that breaks off blocks them again, because a
// request that a worker makes would bypass the route of the page.
test.use({ serviceWorkers: 'allow' })

const SITES = 'GET /v1/sites/user-available'
const errorId = /Error ID: [\da-f-]{36}/

async function goHome(page: Page) {
  await page.getByRole('button', { name: 'Back to home' }).click()
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Emma')).toBeVisible()
}

test('a server error tells its id and lets the user go on', async ({ page, gateway }) => {
  // The fault is good for one call, so the way home afterwards meets a working server.
  await gateway.addFault({ call: SITES, status: 500, times: 1 })
  await page.goto('/sites')
  await expect(page.getByText(errorId)).toBeVisible()
  await expect(page.getByRole('link', { name: 'Account' })).toBeVisible()
  await goHome(page)
})

test('a refusal is the screen’s own matter', async ({ page, gateway }) => {
  await gateway.addFault({ call: SITES, status: 499 })
  await page.goto('/sites')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  // An element that doesn't exist counts as hidden, so this says something only after the message
  // above has appeared.
  await expect(page.getByText(errorId)).toBeHidden()
})

test('a screen that can’t be loaded leaves the others alive, and opens later', async ({ page }) => {
  await page.goto('/home')
  await expect(page.getByText('Emma')).toBeVisible()
  // The home page is complete before the file is blocked, so the failure strikes just the screen
  // behind the bell. The star after the name allows for whatever the build adds to it.
  await page.route('**/NotificationsList*.js', route => route.abort())
  const bell = page.getByRole('link', { name: 'notifications' })
  await bell.click()
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(retry).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Emma')).toBeVisible()
  // The second attempt shows that the failure is met again after a detour over the home page. Then
  // the block is lifted, and Retry has to load the screen without a reload by the test.
  await bell.click()
  await expect(retry).toBeVisible()
  await page.unrouteAll()
  await retry.click()
  await expect(page.getByRole('heading', { name: 'Earlier' })).toBeVisible()
})

test.describe('a module that is opened as the connection breaks off', () => {
  test.use({ serviceWorkers: 'block', viewport: { width: 1280, height: 800 } })

  test('has its texts when the user retries at once', async ({ page }) => {
    await page.goto('/home')
    const contacts = page.getByRole('link', { name: 'Contacts' })
    await expect(contacts).toBeVisible()
    // The handler reads this variable at each request, so one assignment lets the files through
    // while the route stays. HEAD requests are refused even then, so a mere look at whether a file
    // exists keeps failing and the texts must come from the retry itself.
    let isBroken = true
    // Once the client learns that a file is there after all, it may reload the page by itself.
    await page.route(/\.js$/, route =>
      isBroken || route.request().method() === 'HEAD' ? route.abort() : route.continue(),
    )
    await contacts.click()
    const retry = page.getByRole('button', { name: 'Retry' })
    await expect(retry).toBeVisible()
    isBroken = false
    await retry.click()
    await expect(page.getByRole('heading', { name: 'Contacts', level: 1 })).toBeVisible()
  })
})

test('what Safari cancelled when the user left the page is there on their return', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: 'GET /v1/events', drop: true, times: 1 })
  await page.goto('/events')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  // A persisted pageshow is what the browser sends when it brings a page back from its
  // back/forward cache, with the old state and without loading. Here the page never left, so the
  // event is sent by hand. The dropped call was the single one to fail, and asking again brings
  // the events.
  await page.evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })))
  await expect(page.getByText('Yoga at noon').first()).toBeVisible()
})

test('a title bar that can’t be drawn is no blank page', async ({ page, gateway }) => {
  // The title is an object where a text belongs. The answer itself arrives with status 200, so
  // what fails is the drawing, once the pointer is over the bell.
  const body = { data: [{ title: {} }], pageIndex: 0, pageSize: 10, total: 1, unreadNotificationCount: 1 }
  await gateway.addFault({ call: 'GET /v1/notifications', status: 200, body })
  await page.goto('/home')
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.getByRole('link', { name: 'notifications' }).hover()
  await expect(page.getByText(errorId)).toBeVisible()
})

test('a lost connection is told until it is back', async ({ page, context }) => {
  await page.goto('/home')
  await page.waitForFunction(() => navigator.serviceWorker.controller)
  await context.setOffline(true)
  const lost = page.getByText('Network connection lost')
  await expect(lost).toBeVisible()
  await context.setOffline(false)
  await expect(page.getByText('Network connection restored')).toBeVisible()
  await expect(lost).toBeHidden()
})

test('the notice of a lost connection leaves the way back in sight', async ({ page, context }) => {
  // The wait begins before the page is opened, or the response might be missed. It has to end
  // before the connection is cut, because the file that shows the notices could not be fetched
  // afterwards.
  const notices = page.waitForResponse(/toastLibrary-.*js/)
  await page.goto('/account/language')
  const back = page.getByRole('button', { name: 'Return to the previous page' })
  await expect(back).toBeVisible()
  await notices
  await context.setOffline(true)
  await expect(page.getByText('Network connection lost')).toBeVisible()
  // The click needs the button to receive the press itself, so a notice lying over it would let
  // the five seconds run out.
  await back.click({ timeout: 5000 })
  await expect(page).not.toHaveURL('/account/language')
})
