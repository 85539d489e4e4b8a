/*
 * Inserts a whole search text at once and waits until the list shows its only match. The copies
 * are numbered from 0 to 4999, so just one name contains 4321.
 */
import { openLongList } from '../manySites.mjs'

export const name = 'the result of that search, a pause of 333 ms after typing included'
export const unit = 'ms'

export async function measure(visit) {
  const page = await openLongList(visit.page.context())
  const duration = await page.evaluate(async () => {
    const isFound = () => {
      const tiles = document.querySelectorAll('[data-testid=tile]')
      return tiles.length === 1 && tiles[0].textContent.includes('4321')
    }
    const start = performance.now()
    document.execCommand('insertText', false, '4321')
    while (!isFound()) await new Promise(requestAnimationFrame)
    return performance.now() - start
  })
  await page.close()
  return duration
}
