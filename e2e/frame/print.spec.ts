/*
 * Checks that the print styles drop the navigation and let the content grow to its full height.
 */
import { expect, test } from '../support/test'

test('paper shows the whole page, without the bars around it', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 })
  await page.goto('/contacts')
  await expect(page.getByRole('heading', { name: 'Reception' })).toBeVisible()
  // Seen on screen first, so that its absence below is due to the print medium.
  await expect(page.getByRole('navigation')).toBeVisible()
  await page.emulateMedia({ media: 'print' })
  await expect(page.getByRole('navigation')).toBeHidden()
  await expect(page.getByRole('link', { name: 'Notifications' })).toBeHidden()
  await expect(page.getByText('Security, day and night')).toBeVisible()
  // Content taller than its box would be cut off on paper.
  const isCut = await page
    .locator('#Content')
    .evaluate(({ scrollHeight, clientHeight }) => scrollHeight > clientHeight)
  expect(isCut).toBe(false)
})
