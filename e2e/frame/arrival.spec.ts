/*
 * Checks what users meet on arriving at a page: where the focus lies, which parts are visible and
 * what shows when loading fails. Tests that need the side bar or the bell's preview set the window
 * to `DESK` before they open the page.
 */
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const DESK = { width: 1280, height: 800 }

test('a new page is read and tabbed through from its main part', async ({ page }) => {
  await skipTutorial(page)
  await page.setViewportSize(DESK)
  await page.goto('/home')
  await page.getByRole('link', { name: 'Requests' }).click()
  await expect(page.getByRole('main', { name: 'Requests' })).toBeFocused()
  await page.keyboard.press('Tab')
  // Looks only at what is inside the main part, so the Tab must have moved on from it to its first
  // control, not to the navigation.
  await expect(page.getByRole('main').locator(':focus')).toHaveCount(1)

  // `press` focuses the link before it sends Enter, so this covers the keyboard where the first
  // link was clicked.
  await page.getByRole('link', { name: 'Home' }).press('Enter')
  await expect(page.getByRole('main', { name: 'Home' })).toBeFocused()
})

test('who signs out can type the next e-mail at once', async ({ page }) => {
  await page.goto('/account')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByRole('textbox', { name: 'Email address' })).toBeFocused()
})

test('the bell’s preview gives way to the page of all notifications', async ({ page }) => {
  await page.setViewportSize(DESK)
  await page.goto('/home')
  const bell = page.getByRole('link', { name: /^Notifications/ })
  const preview = page.getByText('The rooftop garden opens on Monday')
  await bell.hover()
  await expect(preview).toBeVisible()
  await bell.click()
  await expect(page.getByText('Winter menu')).toBeVisible()
  // The text must stand once, in the page's own list. Were the preview still open, it would be
  // found twice.
  await expect(preview).toHaveCount(1)
})

test('the icons of the collapsed side bar have their names also outside the services', async ({ page }) => {
  await page.setViewportSize(DESK)
  await page.goto('/notifications')
  await page.getByRole('button', { name: 'collapse menu' }).click()
  await page.getByRole('link', { name: 'Requests' }).hover()
  await expect(page.getByRole('tooltip')).toHaveText('Requests')
})

test('with letters of twice the size the buttons leave the window to the content', async ({ page }) => {
  // The script runs before the page's own, when the document may not be built yet, so it waits for
  // the event. Sizes in `rem` then double, for example from 16 to 32 pixels.
  await page.addInitScript(() =>
    addEventListener('DOMContentLoaded', () => (document.documentElement.style.fontSize = '200%')),
  )
  await page.setViewportSize({ width: 390, height: 640 })
  await page.goto('/sites')
  await expect(page.getByText('Riverside Campus')).toBeVisible()
  // The button exists but has to lie outside the small window, leaving the room to the sites.
  await expect(page.getByRole('button', { name: 'Select site with code' })).not.toBeInViewport()
})

test('a page that the server can’t give says so, also as the first one', async ({ page, gateway }) => {
  // Set before the first navigation, so the error page has to appear, and take the focus, without
  // any earlier page.
  await gateway.addFault({ call: 'GET /v1/sites/user-available', status: 500 })
  await page.goto('/sites')
  await expect(page.getByRole('main', { name: 'Oops!' })).toBeFocused()
})
