/*
 * Tests that pages stay legible in colours the app does not choose itself: those of a site's theme
 * and those of a forced contrast mode. For themes, the gateway answers with extreme colours and
 * axe measures the contrast page by page. For forced colours, the tests compare computed styles of
 * icons, ticks and steps.
 */
import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { MILL_YARD } from '../../gateway/data/sites'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const THEMES = {
  light: { mainColor: '#FFD400', secondaryColorA: '#9FE8B0', secondaryColorB: '#FFF3B0' },
  dark: { mainColor: '#0A1F14', secondaryColorA: '#3B0A2A', secondaryColorB: '#16324F' },
}

/**
 * Gives one line for each element that fails, with its markup and the reason, so that a comparison
 * with an empty list names the culprits when it fails.
 */
async function findUnreadable(page: Page) {
  const { violations } = await new AxeBuilder({ page }).withRules('color-contrast').analyze()
  return violations.flatMap(({ nodes }) =>
    nodes.map(({ html, failureSummary }) => `${html}: ${failureSummary}`),
  )
}

for (const [name, colours] of Object.entries(THEMES))
  test(`texts stay readable in a site’s ${name} colours`, async ({ page, gateway }) => {
    // Turns the colours into a list of settings, such as the key mainColor with the value #FFD400.
    const settings = Object.entries(colours).map(([key, value]) => ({ key, value }))
    await gateway.addFault({ call: 'GET /v1/user/theme', status: 200, body: { id: name, name, settings } })
    await skipTutorial(page)
    for (const [path, text] of [
      ['/home', 'The radiator by the window'],
      ['/sites', MILL_YARD.name],
      ['/service_request', 'The radiator by the window'],
      ['/services', 'Facilities'],
      ['/account', 'My Information'],
    ] as const) {
      await page.goto(path)
      await expect(page.getByText(text).first()).toBeVisible()
      // The theme arrives by a request of its own. Measuring before it is applied would judge
      // other colours.
      await expect(page.locator('html')).toHaveAttribute('style', RegExp(colours.mainColor))
      // A soft check lets the remaining pages be measured after one has failed.
      expect.soft(await findUnreadable(page), path).toEqual([])
    }
    await page.setViewportSize({ width: 1280, height: 800 })
    await page.goto('/sites')
    await expect(page.getByText('My site')).toBeVisible()
    expect(await findUnreadable(page), 'the side bar').toEqual([])
  })

// The ink is the colour expected of icons and ticks: black on a light scheme, white on a dark one.
for (const [colorScheme, ink] of [
  ['light', 'rgb(0, 0, 0)'],
  ['dark', 'rgb(255, 255, 255)'],
] as const)
  test(`a ${colorScheme} contrast theme shows icons, ticks and the current step`, async ({ page }) => {
    await page.emulateMedia({ forcedColors: 'active', colorScheme })
    await skipTutorial(page)
    await page.goto('/services')
    const row = page.getByRole('main').getByRole('listitem').first()
    await expect(row.locator('svg').first()).toHaveCSS('color', ink)

    await page.goto('/service_request/create')
    // Finds the spans that hold a single digit. The backslash is doubled twice, once for the
    // JavaScript string and once for the quoted text within the selector.
    const steps = page.locator('[data-testid^="stepper-"] span:text-matches("^\\\\d$")')
    const readBackground = (step: number) =>
      steps.nth(step).evaluate(element => getComputedStyle(element).backgroundColor)
    // The colours below are read once, without a retry, so all three steps must be there first.
    await expect(steps).toHaveCount(3)
    expect(await readBackground(0)).not.toBe(await readBackground(1))

    await page.goto('/audits')
    await page.getByText('Daily cleaning round').first().click()
    const box = page.getByRole('checkbox').first()
    // Forced, so that Playwright does not insist on the input itself being visible and free to
    // click. The tick is looked for as an svg beside it, within the same parent.
    await box.check({ force: true })
    await expect(box.locator('..').locator('svg')).toHaveCSS('color', ink)
  })
