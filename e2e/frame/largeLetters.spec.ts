/*
 * Runs the browser with a default font size of 32 px and opens the same event at five window
 * widths. At each one the description must have enough width, and the content must not be wider
 * than its container.
 */
import { findChromium } from '../../scripts/chromium.mjs'
import { expect, test } from '../support/test'

// The font size in the browser's settings, twice the default.
test.use({
  launchOptions: { executablePath: findChromium(), args: ['--blink-settings=defaultFontSize=32'] },
})

test('with letters of twice the size, the text of a page has the room', async ({ page }) => {
  for (const width of [320, 768, 1024, 1280, 1920]) {
    await page.setViewportSize({ width, height: 900 })
    await page.goto('/events/event-2/details')
    const text = page.getByText('For beginners too.')
    await expect(text).toBeVisible()
    const room = await text.evaluate(element => element.getBoundingClientRect().width)
    // Half the window is asked for, up to 600 px: more than 160 px at a width of 320, 512 at 1024,
    // and 600 at 1280 and 1920.
    expect(room, `at ${width} px`).toBeGreaterThan(Math.min(width / 2, 600))
    const isCut = await page.evaluate(() => {
      const content = document.getElementById('Content')!
      return content.scrollWidth > content.clientWidth
    })
    expect(isCut, `at ${width} px`).toBe(false)
  }
})
