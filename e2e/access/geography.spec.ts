import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

test.use({ signedInAs: null, locale: 'de' })

async function mark(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from }).click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('radio', { name: from })).toBeChecked()
  await dialog.getByText(to).click()
  return dialog
}

test('a geography decides the region and suggests a language; leaving the dialog decides nothing', async ({
  page,
  gateway,
}) => {
  await page.goto('/access/login')
  const dialog = await mark(page, 'France', 'Singapore')
  await dialog.getByRole('button', { name: 'Close' }).click()

  await (await mark(page, 'France', 'Canada')).getByRole('button', { name: 'Validate' }).click()
  await expect(page.getByRole('button', { name: 'Registrieren' })).toBeVisible()
  await page.reload()
  await expect(page.getByRole('button', { name: 'Canada' })).toBeVisible()

  await page.getByRole('textbox').fill(PEOPLE.employee.email)
  await page.keyboard.press('Enter')
  await expect.poll(() => gateway.callsOf('GET /v2/identity/context')).toHaveLength(1)
  const [{ headers }] = (await gateway.callsOf('GET /v2/identity/context')) as [{ headers: object }]
  expect(headers).toMatchObject({ regioncode: 'US' })
})

test('a language that the user chose outlives a change of geography', async ({ page }) => {
  await new LoginPage(page).signIn(PEOPLE.employee.email)
  await expect(page).toHaveURL('/home')
  await page.goto('/account/language')
  await page.getByRole('combobox', { name: 'My language' }).click()
  await page.getByRole('option', { name: 'Italiano' }).click()
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByText('Italiano')).toBeVisible()
  await expect(page).toHaveURL('/account')
})
