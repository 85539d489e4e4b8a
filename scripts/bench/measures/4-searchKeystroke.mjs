/*
 * Types one key into the search field that the long list has already focused, in a tab of its own.
 */
import { openLongList } from '../manySites.mjs'
import { timeKeystroke } from '../timeKeystroke.mjs'

export const name = 'a keystroke in the search of 5,000 sites, until it shows'
export const unit = 'ms'

export async function measure(visit) {
  const page = await openLongList(visit.page.context())
  const duration = await timeKeystroke(page, '4')
  await page.close()
  return duration
}
