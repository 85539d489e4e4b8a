/*
 * Checks that going back first closes what is open above a page and leaves the page only after
 * that. The form's list is closed through the browser's history; the entries of `layers` are
 * closed by the phone's back button, all with the same steps.
 */
import type { Page } from '@playwright/test'
import { LightRequestForm } from '../support/lightRequestForm'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

test.describe('in a form', () => {
  test.use({ signedInAs: 'helpdesk' })

  test('going back closes an open list, and only then leaves the form', async ({ page, gateway }) => {
    const form = new LightRequestForm(page, gateway)
    const list = page.getByRole('listbox')
    await form.open()
    await form.title.fill('A broken lamp')
    // Kept to show that the first step back stays on the form, with the typed title untouched.
    const formAddress = page.url()
    await page.getByRole('combobox', { name: 'Request category' }).click()
    await expect(list).toBeVisible()
    await page.evaluate(() => window.history.back())
    await expect(list).toBeHidden()
    await expect(page).toHaveURL(formAddress)
    await expect(form.title).toHaveValue('A broken lamp')

    // With the list closed, the same step now has to leave the form.
    await page.evaluate(() => window.history.back())
    await expect(page).toHaveURL('/light_service_request')
  })
})

/** What opens above a page: its address, the button that opens it, and something that it shows. */
const layers: [
  name: string,
  path: string,
  opener: string | RegExp,
  shown: (page: Page) => ReturnType<Page['getByRole']>,
][] = [
  [
    'the menu of a tile',
    '/audits',
    'more actions',
    page => page.getByRole('dialog', { name: 'more actions' }),
  ],
  [
    'the scanner',
    '/sites',
    'Select site with QR Scanner',
    page => page.getByTestId('native-qr-code-secondary-action'),
  ],
  ['the reactions', '/content', /React$/, page => page.getByRole('button', { name: 'Love' })],
]
for (const [name, path, opener, shown] of layers)
  test(`the phone’s back button closes ${name}`, async ({ page }) => {
    const phone = new Phone(page)
    await phone.install()
    await page.goto(path)
    // Several tiles on a page can have this button, and a click needs a single match.
    await page.getByRole('button', { name: opener }).first().click()
    await expect(shown(page)).toBeVisible()
    // `canGoBack` says that there is an earlier page to return to. Closing the layer must take
    // precedence, so the address stays.
    await phone.send('backButton', { canGoBack: true })
    await expect(shown(page)).toBeHidden()
    await expect(page).toHaveURL(path)
  })
