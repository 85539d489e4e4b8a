/*
 * Times the change from the home page to a long list of sites, without the download. The sites
 * have arrived before the CPU is slowed and the clock starts.
 */
import { openTab, serveManySites } from '../manySites.mjs'

export const name = 'opening the list of 3,000 sites'
export const unit = 'ms'
export const limit = 1000

export async function measure(visit) {
  const { page, slowDown } = await openTab(visit.page.context())
  await serveManySites(page, 3000)
  const sites = page.waitForResponse('**/sites/user-available*')
  await page.goto('/home')
  await (await sites).finished()
  await slowDown()
  const duration = await page.evaluate(async () => {
    const start = performance.now()
    // Changing the history fires no event by itself, so the event is dispatched to tell the
    // router.
    history.pushState(null, '', '/sites')
    dispatchEvent(new PopStateEvent('popstate'))
    const isOpen = () => document.title.startsWith('Sites') && document.querySelector('[data-testid=tile]')
    while (!isOpen()) await new Promise(requestAnimationFrame)
    return performance.now() - start
  })
  await page.close()
  return duration
}
