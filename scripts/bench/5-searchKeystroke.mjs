/*
 * Times one key press in the long list's focused search field, from the event to the paint that
 * follows it.
 */
import { openLongList } from '../manySites.mjs'

export const name = 'a keystroke in the search of 5,000 sites, until it shows'
export const unit = 'ms'

export async function measure(visit) {
  const page = await openLongList(visit.page.context())
  await page.evaluate(() => {
    window.shown = new Promise(resolve => {
      // The timeout inside the animation frame runs after that frame has been rendered, not
      // before.
      const afterPaint = ({ timeStamp }) =>
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)))
      addEventListener('keydown', afterPaint, { once: true, capture: true })
    })
  })
  await page.keyboard.press('4')
  const duration = await page.evaluate(() => window.shown)
  await page.close()
  return duration
}
