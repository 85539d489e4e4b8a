import { goBackHome, openNotifications } from '../changeRoute.mjs'

export const name = 'opening a page again (at most 100)'
export const unit = 'ms'

export async function measure({ page }) {
  const duration = await openNotifications(page)
  await goBackHome(page)
  return duration
}
