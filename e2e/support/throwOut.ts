import type { Page } from '@playwright/test'
import { Phone } from './phone'

/** Ends the page as a phone does while another app is in front. */
async function endPage(page: Page) {
  await page.evaluate(async () => {
    Object.defineProperty(document, 'hidden', { value: true, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
    // A page that is thrown out doesn't hear of it.
    addEventListener('pagehide', event => event.stopImmediatePropagation(), true)
    await new Promise(resolve => setTimeout(resolve, 200))
  })
}

/** The browser of a phone ends the page, and opens it again in its tab. */
export async function throwOut(page: Page) {
  await endPage(page)
  await page.reload()
}

/** Ends the page without a word, once it has had the time to store what it holds. */
async function crash(page: Page) {
  await page.waitForTimeout(600)
  const crashed = page.waitForEvent('crash')
  page.goto('chrome://crash').catch(() => {})
  await crashed
}

/** The phone ends the app, which starts again without the history of its last page. */
export async function restartApp(page: Page, { hasCrashed = false } = {}) {
  await (hasCrashed ? crash(page) : endPage(page))
  const next = await page.context().newPage()
  await page.close()
  await new Phone(next).install()
  await next.goto('/')
  return next
}
