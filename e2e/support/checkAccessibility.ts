import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import type { Person } from '../../gateway/data/accounts'
import { skipTutorial } from './skipTutorial'
import { expect, test } from './test'

const WCAG_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/** The check reports elements that a floating bar partly covers, although users can scroll them into view. */
const BARS_IN_PLACE = '[class*="_floating_"] { position: static !important; transform: none !important }'

/** The guidelines' check knows those in buttons, but not those in links. */
const NESTED_CONTROLS = 'a :is(a, button, input, [tabindex="0"])'

interface Screen {
  path: string
  /** A text that is visible when the page has loaded. */
  shows: string
  /** Opens further parts of the page before the check. */
  open?: (page: Page) => Promise<void>
  andShows?: string
}

/** Checks these pages as the given user, or without signing in. */
export function checkAccessibility(signedInAs: Person | null, screens: Screen[]) {
  test.describe(signedInAs ?? 'nobody', () => {
    test.use({ signedInAs })

    test('every screen meets the accessibility guidelines', async ({ page }) => {
      test.slow()
      await page.emulateMedia({ reducedMotion: 'reduce' })
      await skipTutorial(page)
      for (const { path, shows, open, andShows } of screens) {
        await page.goto(path)
        await expect(page.getByText(shows).first()).toBeVisible()
        await open?.(page)
        if (andShows) await expect(page.getByText(andShows).first()).toBeVisible()

        await page.addStyleTag({ content: BARS_IN_PLACE })
        const { violations } = await new AxeBuilder({ page }).withTags(WCAG_AA).analyze()
        const faults = violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`))
        expect.soft(faults, path).toEqual([])
        await expect.soft(page.locator(NESTED_CONTROLS), path).toHaveCount(0)
        await expect.soft(page.locator('main'), path).toHaveAccessibleName(/./)
      }
    })
  })
}
