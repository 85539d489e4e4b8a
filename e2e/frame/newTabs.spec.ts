/*
 * For five lists, opens the first row once with Ctrl or Cmd held and once with the middle button.
 * Each press must bring a new tab with a matching path, while the list stays at its own address.
 */
import type { Locator } from '@playwright/test'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const presses: Parameters<Locator['click']>[0][] = [{ modifiers: ['ControlOrMeta'] }, { button: 'middle' }]

test.use({ viewport: { width: 1280, height: 800 } })

for (const [list, target] of [
  ['/service_request', /^\/service_request\/./],
  ['/menu', /^\/menu\/./],
  ['/facilities', /^\/facilities\/.+\/details$/],
  ['/audits', /^\/audits\/./],
  ['/services', /^\/./],
] as const)
  test(`a row of ${list} opens in another tab and leaves this one alone`, async ({ page, context }) => {
    await skipTutorial(page)
    await page.goto(list)
    const row = page.getByRole('main').getByRole('listitem').first()
    for (const press of presses) {
      // The wait starts before the click, or the new tab could open unnoticed.
      const opening = context.waitForEvent('page')
      await row.getByRole('heading').click(press)
      const tab = await opening
      // A new tab may still be blank when it is announced, so its path is polled.
      await expect.poll(() => new URL(tab.url()).pathname).toMatch(target)
      await tab.close()
    }
    expect(new URL(page.url()).pathname).toBe(list)
  })
