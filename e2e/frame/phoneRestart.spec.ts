/*
 * Tests that what a user has typed, and the way back from it, outlast the end of the phone app.
 * Each one installs a Phone, fills in a form and calls restartApp, which hands back the page to go
 * on with. Later steps use that returned page, so helpers such as RequestForm are built anew
 * around it.
 */
import type { Page } from '@playwright/test'
import { PEOPLE } from '../../gateway/data/accounts'
import { expectFilledIn, fillIn, formsWithSummary } from '../support/keptForms'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { RequestForm } from '../support/requestForm'
import { expect, test } from '../support/test'
import { restartApp } from '../support/throwOut'

/**
 * The name must match exactly, so that a button with a longer name containing the same word is not
 * pressed instead.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

const goBack = (page: Page) => press(page, 'Return to the previous page')

/**
 * The phone's own back button, the browser's history and the button on the page must all lead from
 * the summary to the fields.
 */
const waysBack: ((page: Page) => Promise<unknown>)[] = [
  page => new Phone(page).send('backButton', { canGoBack: true }),
  page => page.goBack(),
  goBack,
]

for (const { signedInAs = 'employee', ...form } of formsWithSummary)
  test.describe(form.name, () => {
    test.use({ signedInAs })

    test('leads back from its summary to its fields after the phone has ended the app', async ({ page }) => {
      await new Phone(page).install()
      await fillIn(page, form)
      await press(page, 'Next')
      // Each round restarts the page of the round before. The last press on Next brings back the
      // summary, from which the next round has to begin.
      let app = page
      for (const stepBack of waysBack) {
        app = await restartApp(app)
        await expect(app.getByRole('button', { name: 'Submit' })).toBeVisible()
        await stepBack(app)
        await expectFilledIn(app, form)
        await press(app, 'Next')
      }
    })
  })

test('a request is still there after the app has crashed', async ({ page }) => {
  await new Phone(page).install()
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Café du quai')
  await form.title.fill('The tap drips')
  const app = await restartApp(page, { hasCrashed: true })
  await expect(new RequestForm(app).title).toHaveValue('The tap drips')
})

test('the place of a restored request can be changed, and its first step leads home', async ({ page }) => {
  await new Phone(page).install()
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Café du quai')
  await form.describe({ title: 'The tap drips', description: 'Since Monday' })
  const app = await restartApp(page)
  const restored = new RequestForm(app)
  await expect(restored.title).toHaveValue('The tap drips')
  await goBack(app)
  await restored.choose('Café du quai')
  // Choosing the place again must not empty the title that was restored.
  await expect(restored.title).toHaveValue('The tap drips')
  await goBack(app)
  // Seeing the places proves that the first step back has finished. Without this wait the next
  // press could still hit the step before.
  await expect(restored.place('Café du quai').first()).toBeVisible()
  await goBack(app)
  await expect(app).toHaveURL('/home')
})

test.describe('nobody signed in', () => {
  test.use({ signedInAs: null })

  for (const [form, path, field] of [
    ['a forgotten password', '/access/password_forgotten', 'mail'],
    ['the login', '/access/login', 'Email address'],
  ] as const)
    test(`after an end on ${form} the login leads to the page that the user wanted`, async ({ page }) => {
      await new Phone(page).install()
      await page.goto('/contacts')
      // Nobody is signed in, so the contacts lead to the login. That wish has to last through the
      // visit to the next form and the restart, until the login at the end.
      await expect(page).toHaveURL('/access/login')
      await page.goto(path)
      await page.getByRole('textbox', { name: field }).fill('sam.oduya@example.com')
      const app = await restartApp(page)
      await expect(app).toHaveURL('/access/login')
      await new LoginPage(app).signIn(PEOPLE.employee.email)
      await expect(app).toHaveURL('/contacts')
    })
})
