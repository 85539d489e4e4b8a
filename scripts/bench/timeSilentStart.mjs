import { openTab } from './manySites.mjs'
import { noteUsefulTime } from './openFirstPage.mjs'

export const unit = 'ms'
export const limit = 1500

/** Blocks only the calls. A route of Playwright's would pass every file through this process. */
const silenceGateway = devTools =>
  devTools.send('Fetch.enable', {
    patterns: ['*/api/*', '*/tolv-api/*'].map(urlPattern => ({ urlPattern })),
  })

/**
 * Opens a page on a repeated visit, while the gateway doesn't respond. Returns the milliseconds until the page can be
 * used.
 */
export async function timeSilentStart(visit, path, useful) {
  const { page, devTools, slowDown } = await openTab(visit.page.context())
  await silenceGateway(devTools)
  await page.addInitScript(noteUsefulTime, useful)
  await slowDown()
  await page.goto(path)
  await page.waitForFunction(() => window.usefulAfter)
  const duration = await page.evaluate(() => window.usefulAfter)
  await page.close()
  return duration
}
