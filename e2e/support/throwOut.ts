import type { Page } from '@playwright/test'

/** Ends the page as a phone does while another app is in front, and opens it again in its tab. */
export async function throwOut(page: Page) {
  await page.evaluate(async () => {
    Object.defineProperty(document, 'hidden', { value: true, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
    // A page that is thrown out doesn't hear of it.
    addEventListener('pagehide', event => event.stopImmediatePropagation(), true)
    await new Promise(resolve => setTimeout(resolve, 200))
  })
  await page.reload()
}
