/*
 * Times the first visit to the notifications, then returns home for the following measure.
 */
import { goBackHome, openNotifications } from '../changeRoute.mjs'

export const name = 'opening a page for the first time'
export const unit = 'ms'
export const limit = 500

export async function measure({ page }) {
  const duration = await openNotifications(page)
  await goBackHome(page)
  return duration
}
