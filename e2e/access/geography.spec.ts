/*
 * Checks how the chosen country affects the region and the language, in a browser set to German.
 * `mark` selects a country in the dialog, `choose` also confirms it, and `expectLanguage` reads
 * the result from the `html` element. The language follows the country until the user has picked
 * one on their own.
 */
import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { pauseAfterPresses } from '../support/pauseAfterPresses'
import { expect, test } from '../support/test'

const IDENTITY = 'GET /v2/identity/context'

test.use({ locale: 'de' })

/**
 * Opens the dialog with the button that bears the current country's name, so `from` must be the
 * country in force. It returns the dialog unconfirmed, which lets the caller close it instead.
 */
async function mark(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from }).click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('radio', { name: from })).toBeChecked()
  await dialog.getByText(to).click()
  return dialog
}

/** Confirms with the dialog's last button, whose text depends on the language. */
const choose = async (page: Page, from: string, to: string) =>
  (await mark(page, from, to)).getByRole('button').last().click()

const expectLanguage = (page: Page, code: string) =>
  expect(page.locator('html')).toHaveAttribute('lang', code)

test.describe('a user who is not signed in', () => {
  test.use({ signedInAs: null })

  test('chooses a country, and with it region and language', async ({ page, gateway }) => {
    await page.goto('/access/login')
    const dialog = await mark(page, 'France', 'Singapore')
    await dialog.getByRole('button', { name: 'Close' }).click()
    await expect(dialog).toBeHidden()
    await expectLanguage(page, 'en')

    // Closing the dialog discarded Singapore: the button to press still says France.
    await choose(page, 'France', 'Canada')
    await expectLanguage(page, 'de')
    await page.reload()
    await expect(page.getByRole('button', { name: 'Canada' })).toBeVisible()

    await page.getByRole('textbox').fill(PEOPLE.employee.email)
    await page.keyboard.press('Enter')
    // Canada is served by the region `US`, so the header differs from the country's own code. The
    // array with one element also demands that there was exactly one lookup.
    await expect.poll(() => gateway.callsOf(IDENTITY)).toMatchObject([{ headers: { regioncode: 'US' } }])
  })
})

test('a language that the user chose outlives the next country', async ({ page }) => {
  await page.goto('/account/language')
  await page.getByRole('combobox', { name: 'My language' }).click()
  await page.getByRole('option', { name: 'Italiano' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByText('Italiano')).toBeVisible()
  await expectLanguage(page, 'it')

  await pauseAfterPresses(page)
  await page.getByTestId('actions-bar').getByRole('button').click()
  await choose(page, 'France', 'Canada')
  await expect(page.getByRole('button', { name: 'Canada' })).toBeVisible()
  // The same step to Canada made the page German for the visitor above. Here the Italian chosen
  // before has to win.
  await expectLanguage(page, 'it')
})
