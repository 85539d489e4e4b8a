/*
 * Opens the notifications and goes back 25 times, then collects garbage first, so that only memory
 * still in use counts.
 */
import { goBackHome, openNotifications } from '../changeRoute.mjs'

export const name = 'memory after fifty route changes'
export const unit = 'MB'

export async function measure({ page, devTools }) {
  for (let round = 0; round < 25; round++) {
    await openNotifications(page)
    await goBackHome(page)
  }
  await devTools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devTools.send('Runtime.getHeapUsage')
  return usedSize / 1_000_000
}
