import type { Page } from '@playwright/test'
import { expect } from './test'

/** Markup that runs a script if a page inserts it without sanitising it. */
export const HOSTILE =
  '<img src="/none.png" onerror="window.wasHacked = true"><script>window.wasHacked = true</script>'

export const HOSTILE_LINK = 'javascript:void (window.wasHacked = true)'

export async function expectNoScriptRan(page: Page) {
  await expect(page.locator('[onerror], a[href^="javascript:"]')).toHaveCount(0)
  expect(await page.evaluate(() => 'wasHacked' in window)).toBe(false)
}
