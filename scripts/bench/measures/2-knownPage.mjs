import { goBackHome, openNotifications } from '../changeRoute.mjs'

export const name = 'opening a page again'
export const unit = 'ms'
export const limit = 100

/** The time that a user looks at a page before the next navigation. */
const LOOK = 500

export async function measure({ page }) {
  await page.waitForTimeout(LOOK)
  const duration = await openNotifications(page)
  await goBackHome(page)
  return duration
}
