import { PEOPLE } from '../../gateway/data/accounts'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'
import { restartApp } from '../support/throwOut'

test.describe('nobody signed in', () => {
  test.use({ signedInAs: null })

  for (const [form, path, field] of [
    ['a forgotten password', '/access/password_forgotten', 'mail'],
    ['the login', '/access/login', 'Email address'],
  ] as const)
    test(`after an end on ${form} the login leads to the page that the user wanted`, async ({ page }) => {
      await new Phone(page).install()
      await page.goto('/contacts')
      await expect(page).toHaveURL('/access/login')
      await page.goto(path)
      await page.getByRole('textbox', { name: field }).fill('sam.oduya@example.com')
      const app = await restartApp(page)
      await expect(app).toHaveURL('/access/login')
      await new LoginPage(app).signIn(PEOPLE.employee.email)
      await expect(app).toHaveURL('/contacts')
    })
})
