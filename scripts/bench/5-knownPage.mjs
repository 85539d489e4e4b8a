import { goBackHome, openNotifications } from '../changeRoute.mjs'

export const name = 'opening a page again (at most 100)'
export const unit = 'ms'

/** How long a user looks at a page before going on. */
const LOOK = 500

export async function measure({ page }) {
  await page.waitForTimeout(LOOK)
  const duration = await openNotifications(page)
  await goBackHome(page)
  return duration
}
