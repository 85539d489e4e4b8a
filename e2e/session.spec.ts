import { PEOPLE } from '../gateway/data/accounts'
import { LoginPage } from './support/loginPage'
import { expect, test } from './support/test'

const REFRESH = 'POST /v2/oauth/token'

test.describe('a user who is not signed in', () => {
  test.use({ signedInAs: null })

  test('signs in with e-mail and password', async ({ page }) => {
    await new LoginPage(page).signIn(PEOPLE.employee.email)
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Emma')).toBeVisible()
  })

  test('signs in at the identity gateway of their organisation', async ({ page }) => {
    await new LoginPage(page).enterEmail(PEOPLE.singleSignOn.email)
    await page.getByRole('button', { name: 'Sign in' }).click()
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Oscar')).toBeVisible()
  })
})

test.describe('when the access token has run out', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/')
    await expect(page.getByText('Emma')).toBeVisible()
    await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
  })

  test('two tabs share one renewal', async ({ page, context, gateway }) => {
    await gateway.addFault({ call: REFRESH, delay: 500 })
    const otherTab = await context.newPage()
    await Promise.all([page.reload(), otherTab.goto('/')])
    await expect(page.getByText('Emma')).toBeVisible()
    await expect(otherTab.getByText('Emma')).toBeVisible()
    expect(await gateway.callsOf(REFRESH)).toHaveLength(1)
  })

  const troubles = { 'that fails': { status: 503 }, 'that breaks off': { drop: true } }
  for (const [trouble, fault] of Object.entries(troubles))
    test(`a gateway ${trouble} signs nobody out`, async ({ page, gateway }) => {
      await gateway.addFault({ call: REFRESH, ...fault })
      await page.reload()
      await expect.poll(async () => (await gateway.callsOf(REFRESH)).length).toBeGreaterThan(0)
      await gateway.clearFaults()
      await page.reload()
      await expect(page.getByText('Emma')).toBeVisible()
    })
})
