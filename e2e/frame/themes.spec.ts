import { AxeBuilder } from '@axe-core/playwright'
import { MILL_YARD } from '../../gateway/data/sites'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const THEMES = {
  light: { mainColor: '#FFD400', secondaryColorA: '#9FE8B0', secondaryColorB: '#FFF3B0' },
  dark: { mainColor: '#0A1F14', secondaryColorA: '#3B0A2A', secondaryColorB: '#16324F' },
}

for (const [name, colours] of Object.entries(THEMES))
  test(`texts stay readable in a site’s ${name} colours`, async ({ page, gateway }) => {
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
      await expect(page.locator('html')).toHaveAttribute('style', RegExp(colours.mainColor))
      const { violations } = await new AxeBuilder({ page }).withRules('color-contrast').analyze()
      const faults = violations.flatMap(({ nodes }) =>
        nodes.map(({ html, failureSummary }) => `${html}: ${failureSummary}`),
      )
      expect.soft(faults, path).toEqual([])
    }
  })
