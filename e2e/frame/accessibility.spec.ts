/*
 * Hands the shared accessibility check the pages around the services, some with a menu or dialog
 * open. Two tests of its own then follow the keyboard focus: into a dialog, round inside it and
 * back to the opener, or to the page when the opener has gone.
 */
import { MILL_YARD } from '../../gateway/data/sites'
import { checkAccessibility } from '../support/checkAccessibility'
import { expect, test } from '../support/test'

checkAccessibility('employee', [
  { path: '/home', shows: 'The radiator by the window' },
  {
    path: '/home',
    shows: 'Good',
    open: page => page.getByRole('button', { name: 'Open navigation', exact: true }).click(),
    andShows: 'Wellbeing',
  },
  { path: '/services', shows: 'Facilities' },
  { path: '/sites', shows: MILL_YARD.name },
  {
    path: '/sites',
    shows: MILL_YARD.name,
    open: page => page.getByRole('button', { name: 'Select site with code', exact: true }).click(),
    andShows: 'Validate',
  },
  { path: `/sites/${MILL_YARD.id}/details`, shows: 'Visitors sign in' },
  { path: '/notifications', shows: 'The rooftop garden' },
  { path: '/error', shows: 'An error has occured' },
])

test('a dialog keeps the focus while it is open and gives it back', async ({ page }) => {
  await page.goto('/sites')
  const opener = page.getByRole('button', { name: 'Select site with code' })
  // Opened from the keyboard, so that the button surely has the focus that the dialog must return
  // to it.
  await opener.focus()
  await page.keyboard.press('Enter')
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('textbox')).toBeFocused()
  // After each press the focused element must lie within the dialog; had the focus slipped out to
  // the page behind, the count would be 0.
  for (let presses = 0; presses < 6; presses++) {
    await page.keyboard.press('Tab')
    await expect(dialog.locator(':focus')).toHaveCount(1)
  }
  await page.keyboard.press('Escape')
  await expect(opener).toBeFocused()
})

test('a dialog that takes its opener away leaves the focus on the page', async ({ page }) => {
  // This code loads after the first screen.
  const focusKeeper = page.waitForResponse(/keepFocusNearby/)
  await page.goto('/audits')
  await focusKeeper
  await page.getByRole('button', { name: 'more actions' }).first().click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  // The last button of the confirmation is the one that goes through with cancelling.
  await page.getByRole('alertdialog').getByRole('button').last().click()
  await expect(page.getByText('Audit cancelled successfully')).toBeVisible()
  // Accepts the main part itself or anything inside it. If the focus had been lost with the opener
  // it would be on the body, and nothing would match.
  await expect(page.locator('main:focus, main :focus')).toHaveCount(1)
})
