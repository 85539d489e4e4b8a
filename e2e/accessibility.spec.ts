/*
 * Visits a table of screens for each kind of user and runs axe on them, then checks the keyboard
 * focus of one dialog. An entry gives a path and a text to wait for, and may add a step that opens
 * more and a second text that proves it has opened; the analysis comes last. The screens of one
 * user share a page and are visited in table order. Findings are asserted softly, so a screen with
 * faults doesn't keep the later ones from being looked at.
 */
import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import type { Person } from '../gateway/data/accounts'
import { findLocations } from '../gateway/data/locations'
import { MILL_YARD, RIVERSIDE } from '../gateway/data/sites'
import { skipTutorial } from './support/skipTutorial'
import { expect, test } from './support/test'

const WCAG_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa']

/**
 * Returns the step instead of running it, so that a table entry can hold it as `open` and get the
 * page later.
 */
const press = (name: string) => (page: Page) => page.getByRole('button', { name, exact: true }).click()
const newestRequest = (page: Page) => page.getByText('The radiator by the window stays cold').click()
/**
 * Needs at least one location at the site; without one this throws while the file loads, before
 * any test runs.
 */
const codeOnDoor = `${RIVERSIDE.id}/${findLocations(RIVERSIDE.id)![0]!.id}`

interface Screen {
  path: string
  /** What is on screen once the page is there. */
  shows: string
  /** Opens what the page holds besides, before the look at it. */
  open?: (page: Page) => Promise<void>
  /**
   * Awaited after `open`, whose click resolves without waiting for what it brings up.
   */
  andShows?: string
}

const SCREENS: Partial<Record<Person | 'nobody', Screen[]>> = {
  nobody: [
    { path: '/access/login', shows: 'Email address' },
    { path: '/access/password_forgotten', shows: 'Please provide the email address' },
    { path: '/access/password_reset/1', shows: 'At least 1 digit' },
    { path: '/access/password_reset/failure', shows: 'Password reset fail' },
    { path: '/access/trouble_logging_in', shows: 'City or location' },
    { path: '/public_legal/terms_of_use', shows: 'These terms apply' },
  ],
  withoutContract: [{ path: '/onboarding', shows: 'Choose your location' }],
  employee: [
    { path: '/home', shows: 'The radiator by the window' },
    { path: '/home', shows: 'Good', open: press('Open navigation'), andShows: 'Wellbeing' },
    { path: '/services', shows: 'Facilities' },
    { path: '/sites', shows: MILL_YARD.name },
    { path: '/sites', shows: MILL_YARD.name, open: press('Select site with code'), andShows: 'Validate' },
    { path: `/sites/${MILL_YARD.id}/details`, shows: 'Visitors sign in' },
    { path: '/notifications', shows: 'The rooftop garden' },
    { path: '/account', shows: 'My Information' },
    { path: '/account/language', shows: 'My language' },
    { path: '/account/password_change', shows: 'At least 1 digit' },
    { path: '/account/delete', shows: 'This action is irreversible' },
    { path: '/error', shows: 'An error has occured' },
    { path: '/service_request', shows: 'The radiator by the window' },
    { path: '/service_request', shows: 'All', open: newestRequest, andShows: 'SR-' },
    { path: '/service_request/create', shows: 'Select a location' },
    { path: `/service_request/qr/${codeOnDoor}`, shows: 'Noticed something' },
    { path: `/service_request/qrcreate/${codeOnDoor}`, shows: 'Your phone number' },
  ],
}

for (const [user, screens] of Object.entries(SCREENS)) {
  test.describe(user, () => {
    test.use({ signedInAs: user === 'nobody' ? null : (user as Person) })

    test('every screen meets the accessibility guidelines', async ({ page }) => {
      // Triples the timeout, because a single test walks through the user's whole list.
      test.slow()
      // Axe judges the colours of the moment, so a text caught halfway through a fade could fail
      // for its contrast.
      await page.emulateMedia({ reducedMotion: 'reduce' })
      await skipTutorial(page)
      for (const { path, shows, open, andShows } of screens) {
        await page.goto(path)
        await expect(page.getByText(shows).first()).toBeVisible()
        await open?.(page)
        if (andShows) await expect(page.getByText(andShows).first()).toBeVisible()

        const { violations } = await new AxeBuilder({ page }).withTags(WCAG_AA).analyze()
        // Gives one line per element: a rule that three elements break yields three strings, each
        // with its own HTML.
        const faults = violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`))
        expect.soft(faults, path).toEqual([])
      }
    })
  })
}

test('a dialog keeps the focus while it is open and gives it back', async ({ page }) => {
  await page.goto('/sites')
  const opener = page.getByRole('button', { name: 'Select site with code' })
  // The dialog is opened from the focused button, so that there is a place for the focus to return
  // to.
  await opener.focus()
  await page.keyboard.press('Enter')
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('textbox')).toBeVisible()
  for (let presses = 0; presses < 6; presses++) {
    await page.keyboard.press('Tab')
    // A count of 0 means that the focus has left the dialog for the page behind it.
    await expect(dialog.locator(':focus')).toHaveCount(1)
  }
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})
