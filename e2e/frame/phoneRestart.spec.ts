import type { Page } from '@playwright/test'
import { PEOPLE, type Person } from '../../gateway/data/accounts'
import { attachPhoto } from '../support/attachPhoto'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { RequestForm } from '../support/requestForm'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'
import { restartApp } from '../support/throwOut'

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

const goBack = (page: Page) => press(page, 'Return to the previous page')

const waysBack: ((page: Page) => Promise<unknown>)[] = [
  page => new Phone(page).send('backButton', { canGoBack: true }),
  page => page.goBack(),
  goBack,
]

interface Form {
  name: string
  signedInAs: Person
  path: string
  open?: (page: Page) => Promise<unknown>
  fields: Record<string, string>
  hasPhotos?: boolean
}

const forms: Form[] = [
  {
    name: 'a service request',
    signedInAs: 'employee',
    path: '/service_request/create',
    open: page => new RequestForm(page).choose('Café du quai'),
    fields: { Title: 'The tap drips', Description: 'Since Monday' },
    hasPhotos: true,
  },
  {
    name: 'a light request',
    signedInAs: 'helpdesk',
    path: '/light_service_request/create',
    fields: { Summary: 'A broken lamp', 'Phone number': '+441234567', Description: 'Above the stairs' },
    hasPhotos: true,
  },
  {
    name: 'a request for a room',
    signedInAs: 'lodger',
    path: '/accommodation_request/create-form',
    open: page => press(page, 'Someone else'),
    fields: {
      'Phone number of guest': '+3212345678',
      'Guest first name': 'Amina',
      'Guest last name': 'Duval',
      Comment: 'A quiet room',
    },
  },
]

for (const { name, signedInAs, path, open, fields, hasPhotos } of forms)
  test.describe(name, () => {
    test.use({ signedInAs })

    test('leads back from its summary to its fields after the phone has ended the app', async ({ page }) => {
      await new Phone(page).install()
      await skipTutorial(page)
      await page.goto(path)
      await open?.(page)
      for (const [name, text] of Object.entries(fields)) await page.getByRole('textbox', { name }).fill(text)
      if (hasPhotos) await attachPhoto(page, 'lamp.png')
      await press(page, 'Next')
      let app = page
      for (const stepBack of waysBack) {
        app = await restartApp(app)
        await expect(app.getByRole('button', { name: 'Submit' })).toBeVisible()
        await stepBack(app)
        for (const [name, text] of Object.entries(fields))
          await expect(app.getByRole('textbox', { name })).toHaveValue(text)
        if (hasPhotos) await expect(app.getByRole('button', { name: 'lamp.png', exact: true })).toBeVisible()
        await press(app, 'Next')
      }
    })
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
  await expect(restored.title).toHaveValue('The tap drips')
  await goBack(app)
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
      await expect(page).toHaveURL('/access/login')
      await page.goto(path)
      await page.getByRole('textbox', { name: field }).fill('sam.oduya@example.com')
      const app = await restartApp(page)
      await expect(app).toHaveURL('/access/login')
      await new LoginPage(app).signIn(PEOPLE.employee.email)
      await expect(app).toHaveURL('/contacts')
    })
})
