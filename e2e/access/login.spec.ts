/*
 * Tests the login in its two steps: the e-mail is looked up first, then the password is exchanged
 * for tokens. Faults and intercepted answers stand for refusals, outages and unusable tokens, and
 * the page must tell them apart and let the next attempt in. The remaining tests cover what comes
 * with a login: the page once wanted, the language, the colours, and an e-mail that changes while
 * its lookup is running.
 */
import { PASSWORD, PEOPLE } from '../../gateway/data/accounts'
import { LoginPage } from '../support/loginPage'
import { expect, test } from '../support/test'

const LOGIN = 'POST /v2/oauth/token'
const IDENTITY = 'GET /v2/identity/context'
const REFUSAL = 'These credentials do not match in the chosen geography.'
const { email } = PEOPLE.employee

test.use({ signedInAs: null })

/**
 * Builds a token in three parts, of which only the middle one carries claims. `length` pads it:
 * 4000 characters of filling grow to more than 5300 in base64url, which adds a third.
 */
const token = (claims: object, length = 0) =>
  `e30.${Buffer.from(JSON.stringify({ ...claims, fill: 'x'.repeat(length) })).toString('base64url')}.x`
/**
 * `exp` counts in seconds, but `Date.now()` in milliseconds: 1,700,000,000,500 becomes
 * 1,700,000,000, and an hour later is 1,700,003,600.
 */
const in1Hour = Math.floor(Date.now() / 1000) + 3600

const refusals = {
  'a wrong password': { status: 400, body: { error: 'invalid_grant' } },
  'a locked account': { status: 403 },
}
/**
 * Three of these answer with status 200, so the client has to examine the token itself: one has no
 * `exp`, one is too long and one has no parts at all.
 */
const failures = {
  'a server that fails': { status: 503 },
  'a connection that breaks off': { drop: true },
  'a connection that lets nothing through': { delay: 60_000 },
  'a token that never ends': { status: 200, body: { access_token: token({}), refresh_token: 'x' } },
  'a token too long to keep': {
    status: 200,
    body: { access_token: token({ exp: in1Hour }, 4000), refresh_token: 'x' },
  },
  'a token that is none': { status: 200, body: { access_token: 'nonsense', refresh_token: 'x' } },
}
for (const [failure, fault] of Object.entries({ ...refusals, ...failures }))
  test(`${failure} is told, and the next try gets in`, async ({ page, gateway }) => {
    await gateway.addFault({ call: LOGIN, ...fault, times: 1 })
    await new LoginPage(page).signIn(email)
    // The key alone decides which message is due: those in `refusals` blame the credentials, the
    // others must not.
    await expect(page.getByText(failure in refusals ? REFUSAL : 'Something went wrong')).toBeVisible()
    await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue(email)

    // Nothing is typed again before this press, so the form must have kept the password as well as
    // the e-mail.
    await page.getByRole('button', { name: 'Login' }).click()
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Emma')).toBeVisible()
  })

test('a server that fails while it looks up the e-mail says nothing about credentials', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: IDENTITY, status: 503, times: 1 })
  await new LoginPage(page).enterEmail(email)
  await expect(page.getByText('Something went wrong')).toBeVisible()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByRole('textbox', { name: 'Password' })).toBeVisible()
})

test('a full device lets its user in all the same', async ({ page }) => {
  await page.addInitScript(() => {
    // Tries 4,000,000 characters, then 2,000,000, 1,000,000 and so on down to 1, and keeps
    // whatever fits. Each size has its own key, so no entry replaces another, and hardly any space
    // is left in the end.
    for (let size = 4_000_000; size > 0; size = Math.floor(size / 2)) {
      try {
        localStorage.setItem(`fill ${size}`, 'x'.repeat(size))
      } catch {
        // There is no more space for this size.
      }
    }
  })
  await new LoginPage(page).signIn(email)
  await expect(page.getByText('Emma')).toBeVisible()
})

test('the user arrives where they wanted to go, loaded once', async ({ page, gateway }) => {
  await page.goto('/account/language?from=mail')
  await expect(page).toHaveTitle('Welcome to Kestra')
  await page.getByRole('textbox', { name: 'Email address' }).fill(email)
  await page.keyboard.press('Enter')
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD)
  await page.keyboard.press('Enter')
  await expect(page.getByRole('combobox', { name: 'My language' })).toBeVisible()
  await expect(page).toHaveURL('/account/language?from=mail')
  // One call for the user's data shows that the page did not load a second time after the login.
  expect(await gateway.callsOf('GET /v1/user/context')).toHaveLength(1)
  expect(await page.evaluate(() => localStorage.userEmail as string)).toBe(email)
  const [sent] = await gateway.callsOf(LOGIN)
  // The list is exact, so a field added to the login request, or a new order, fails here.
  expect([...new URLSearchParams(sent!.body).keys()]).toEqual([
    'username',
    'password',
    'client_id',
    'grant_type',
    'scope',
  ])
})

test('the page says at once which language it has taken over from the account', async ({ page }) => {
  await page.route('**/user/context?*', async route => {
    // The real answer is fetched and only its language replaced, so the rest of the login runs as
    // usual.
    const response = await route.fetch()
    const preferredLanguage = { id: '9c205eeb-d8f2-4035-8440-7ed9692b9b5c', languageCode: 'fr-FR' }
    await route.fulfill({ response, json: { ...((await response.json()) as object), preferredLanguage } })
  })
  await new LoginPage(page).signIn(email)
  // The greeting has to be French without a reload.
  await expect(page.getByText(/^Bon/)).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr')
  // A call may still be in the handler when the test ends. Its error would otherwise fail a test
  // that has passed.
  await page.unrouteAll({ behavior: 'ignoreErrors' })
})

test('colours that do not come keep nobody out', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/user/theme', status: 500, delay: 500 })
  // Listening starts before the login, and the navigation is opened only after the failed answer.
  // Otherwise the check could run before the failure.
  const colours = page.waitForResponse(/user\/theme/)
  await new LoginPage(page).signIn(email)
  await colours
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Wellbeing' })).toBeVisible()
})

test('what fills in the form can name the country too', async ({ page, gateway }) => {
  const login = new LoginPage(page)
  await login.enterEmail(email)
  // Setting `value` by script fires no input event, so the client has to read the field when the
  // form is sent.
  await page.locator('#hLocation').evaluate((field: HTMLInputElement) => (field.value = 'CA'))
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD)
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL('/home')
  // `CA` must lead to the region `US`, as it does when Canada is chosen in the dialog.
  expect(await gateway.callsOf(LOGIN)).toMatchObject([{ headers: { regioncode: 'US' } }])
})

test('another e-mail is asked about anew', async ({ page }) => {
  await new LoginPage(page).enterEmail(email)
  const password = page.getByRole('textbox', { name: 'Password' })
  await password.fill('Something')
  await page.getByRole('textbox', { name: 'Email address' }).fill(PEOPLE.helpdesk.email)
  await expect(password).toBeHidden()
  await page.getByRole('button', { name: 'Continue' }).click()
  // The password typed for the first address must not be offered for the second.
  await expect(password).toHaveValue('')
})

test('an answer about an e-mail that has changed meanwhile is no answer', async ({ page, gateway }) => {
  // Both lookups take a second, which leaves time to change the address while the first is under
  // way.
  await gateway.addFault({ call: IDENTITY, delay: 1000 })
  const answered = page.waitForResponse(/identity\/context/)
  await new LoginPage(page).enterEmail(email)
  await page.getByRole('textbox', { name: 'Email address' }).fill(PEOPLE.helpdesk.email)
  // By now the first answer has come, but for an address no longer in the field. Continue must
  // therefore ask again, which gives two calls in this order.
  await answered
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByRole('textbox', { name: 'Password' })).toBeVisible()
  expect((await gateway.callsOf(IDENTITY)).map(({ query }) => query.username)).toEqual([
    [email],
    [PEOPLE.helpdesk.email],
  ])
})

test('one press reaches the other buttons while the empty e-mail field has the focus', async ({ page }) => {
  await page.goto('/access/login')
  await expect(page.getByRole('textbox', { name: 'Email address' })).toBeFocused()
  // The press takes the focus from the empty field. Whatever the page does at that moment must not
  // swallow the click.
  await page.getByRole('button', { name: 'France' }).click()
  await expect(page.getByRole('dialog', { name: 'Country' })).toBeVisible()
})
