import { goBackHome, openNotifications } from '../changeRoute.mjs'

export const name = 'opening a page again'
export const unit = 'ms'
export const limit = 100

/** How long a user looks at a page before going on. */
const LOOK = 500

export async function measure({ page }) {
  await page.waitForTimeout(LOOK)
  const duration = await openNotifications(page)
  await goBackHome(page)
  return duration
}
