/** Presses a key in the focused field. Returns the milliseconds until the change is painted. */
export async function timeKeystroke(page, key) {
  await page.evaluate(() => {
    window.shown = new Promise(resolve => {
      const afterPaint = ({ timeStamp }) =>
        requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)))
      addEventListener('keydown', afterPaint, { once: true, capture: true })
    })
  })
  await page.keyboard.press(key)
  return page.evaluate(() => window.shown)
}
