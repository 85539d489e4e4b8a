import { openTab } from './manySites.mjs'
import { noteUsefulTime } from './openFirstPage.mjs'

export const unit = 'ms'
export const limit = 1500

/** Holds back the calls alone; a route of Playwright's would take every file through this process as well. */
const silenceGateway = devTools =>
  devTools.send('Fetch.enable', {
    patterns: ['*/api/*', '*/tolv-api/*'].map(urlPattern => ({ urlPattern })),
  })

/** Opens a page as somebody who was here before while no call gets an answer; gives the milliseconds until it can be used. */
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
