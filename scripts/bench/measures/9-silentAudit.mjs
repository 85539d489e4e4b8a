/*
 * Times how long a kept audit takes to become usable when gateway calls get no answer. `keepAudit`
 * finishes first, while the gateway still responds, and the path it returns is then opened by
 * `timeSilentStart`.
 */
import { openTab } from '../manySites.mjs'
import { timeSilentStart } from '../timeSilentStart.mjs'

export { limit, unit } from '../timeSilentStart.mjs'
export const name = 'coming back to an audit that the device has kept while the gateway is silent'

/** Stores the audits on the device, opens one and returns its path. */
async function keepAudit(context) {
  const { page } = await openTab(context)
  await page.goto('/audits')
  await page.getByTestId('audits-list-refresh').click()
  // The list must be synchronised before an audit is opened from it.
  await page.getByText('Data synchronised successfully').waitFor()
  await page.getByRole('heading', { name: 'Complete inspection' }).click()
  await page.waitForURL(/audits\/.+/)
  const { pathname } = new URL(page.url())
  await page.close()
  return pathname
}

export const measure = async visit =>
  timeSilentStart(visit, await keepAudit(visit.page.context()), '#root form input')
