/*
 * Signs in users whose password is kept by an outside identity gateway, in a browser tab, in the
 * in-app browser of the phone and in the phone's system browser. The usual path is the e-mail
 * address, the registration of a return address, the sign-on page, and the return, after which the
 * app exchanges the result for tokens. The tests follow this path and break it at single steps:
 * the region, the sign-on address, the exchange, or a return without a start.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { OBSERVATORY } from '../../gateway/data/sites'
import { AuditPages, FLOORS } from '../support/auditPages'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

/** The in-app browser that the phone app opens for the sign-in. */
interface SignOnWindow {
  url: string
  isOpen: boolean
  /**
   * Holds the app's own "loadstop" listener, so that the test can report a page as loaded.
   */
  load: (event: { url: string }) => void
}

const { email } = PEOPLE.singleSignOn
const REFUSAL = 'These credentials do not match in the chosen geography.'
const EXCHANGE = 'POST /v2/identity/token'
/**
 * Written out by hand because the "@" has to stay as it is: URLSearchParams would turn it into
 * %40. The "+" and "&" must be escaped, or they would be read as a blank and as the start of
 * another parameter.
 */
const emailInAddress = 'oscar.reid%2Bmill%26yard@sso.example.com'
const returnPath = `/access/idp?username=${emailInAddress}&geocode=FR`

test.describe('a user of an identity gateway', () => {
  test.use({ signedInAs: null })

  test('signs in there, never types a password here, and owns the account', async ({ page, gateway }) => {
    await new LoginPage(page).signInAtIdentityGateway(email)
    await expect(page).toHaveURL('/home')
    const [exchange] = await gateway.callsOf(EXCHANGE)
    // The exchange names the user and the kind of sign-on; toEqual would fail if a password were
    // sent along.
    expect(JSON.parse(exchange!.body)).toEqual({ username: email, type: 'SAML' })

    await page.goto('/account')
    await expect(page.getByText(email)).toBeVisible()
    await expect(page.getByText('Password', { exact: true })).toBeHidden()
  })

  test('is named to both outside services with the "@" that they expect', async ({
    page,
    gateway,
    baseURL,
  }) => {
    // The wait begins before the address is entered, since a request that has already gone by
    // would not be noticed.
    const signOn = page.waitForRequest(/gateway\/sign-on/)
    await new LoginPage(page).enterEmail(email)
    expect((await signOn).url()).toContain(`&username=${emailInAddress}`)
    const [registration] = await gateway.callsOf('POST /v2/identity/userregioncode')
    expect(JSON.parse(registration!.body)).toMatchObject({ callbackUrl: baseURL + returnPath })
  })

  test('comes to the site that was shared with them', async ({ page }) => {
    // The shared site is opened while signed out, so its code has to outlast the whole round trip
    // through the identity gateway.
    await page.goto(`/share/${OBSERVATORY.code}`)
    await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
    await new LoginPage(page).signInAtIdentityGateway(email)
    await expect(page).toHaveURL('/home')
    await page.goto('/account')
    await expect(page.getByRole('listitem').filter({ hasText: 'Current site' })).toContainText(
      OBSERVATORY.name,
    )
  })

  // Each entry is a fault with the words for its test's title. The last two answer with status
  // 200, so the app has to judge the content: one address uses http, and the other answer has no
  // address at all.
  const failures = {
    'the region can’t be registered': { call: 'POST /v2/identity/userregioncode', status: 400 },
    'the sign-on address is not secure': {
      call: 'GET /v2/identity/context',
      status: 200,
      body: { provider: 'Lyntr@', tokenUrlV2: 'http://sign-on.example.com/?a=b' },
    },
    'there is no sign-on address': {
      call: 'GET /v2/identity/context',
      status: 200,
      body: { provider: 'Lyntr@' },
    },
  }
  for (const [failure, fault] of Object.entries(failures))
    test(`stays on the login page when ${failure}`, async ({ page, gateway }) => {
      await gateway.addFault(fault)
      await new LoginPage(page).enterEmail(email)
      await expect(page.getByText('Something went wrong')).toBeVisible()
      await expect(page.getByRole('textbox', { name: 'Email address' })).toHaveValue(email)
    })

  test('comes back from the browser that the phone opened', async ({ page, baseURL }) => {
    await new Phone(page).install()
    // Runs inside the page before the app's own scripts, so the app finds the browser plugin when
    // it starts. It can't use variables of the test, which is why everything is built in here.
    await page.addInitScript(() => {
      const signOn: SignOnWindow = { url: '', isOpen: false, load: () => undefined }
      const open = (url: string) => {
        Object.assign(signOn, { url, isOpen: true })
        return {
          // Keeps the "loadstop" listener alone. For other events the condition is false, and
          // Object.assign ignores a false source.
          addEventListener: (event: string, load: SignOnWindow['load']) =>
            Object.assign(signOn, event === 'loadstop' && { load }),
          close: () => Object.assign(signOn, { isOpen: false }),
        }
      }
      Object.assign(window, { signOn, cordova: { InAppBrowser: { open } } })
    })
    // What comes back is a copy of the state at that moment, so it has to be read again after each
    // step.
    const read = () => page.evaluate(() => (window as unknown as { signOn: SignOnWindow }).signOn)
    const load = (url: string) =>
      page.evaluate(url => (window as unknown as { signOn: SignOnWindow }).signOn.load({ url }), url)

    await new LoginPage(page).enterEmail(email)
    await expect.poll(async () => (await read()).isOpen).toBe(true)
    const { url } = await read()
    expect(new URL(url).searchParams.get('username')).toBe(email)
    // Loading the sign-on page itself is not yet the return, so the window must stay open.
    await load(url)
    expect(await read()).toMatchObject({ isOpen: true })

    // Submits the sign-on form from outside the page. The context's requests share their cookies
    // with the page, so the result belongs to the same browser session.
    await page.context().request.post(url, { form: { username: email } })
    await load(`${baseURL}/gateway/token-idp`)
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Oscar')).toBeVisible()
    expect(await read()).toMatchObject({ isOpen: false })
  })

  test('comes back from the phone’s own browser, which closes', async ({ page, gateway, baseURL }) => {
    const phone = new Phone(page)
    await phone.install({ platform: 'ios' })
    const tokenUrlV2 = `${baseURL}/gateway/sign-on?client=local`
    // The fault serves as a prepared answer here: it is a success that tells the app to use the
    // system browser.
    await gateway.addFault({
      call: 'GET /v2/identity/context',
      status: 200,
      body: { provider: 'Lyntr@', tokenUrlV2, useSystemBrowser: true },
    })
    await new LoginPage(page).enterEmail(email)
    await expect.poll(() => phone.callsOf('Browser.open')).toHaveLength(1)
    // Still open while the user signs in; it may close only after the return.
    expect(await phone.callsOf('Browser.close')).toEqual([])

    await page.context().request.post(tokenUrlV2, { form: { username: email } })
    // The phone reports the return address as an event, and the app must pick the sign-in up from
    // there.
    await phone.send('appUrlOpen', { url: baseURL + returnPath })
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Oscar')).toBeVisible()
    expect(await phone.callsOf('Browser.close')).toHaveLength(1)
  })

  test('who finishes signing in after a colleague has begun an audit here deletes it only if they agree', async ({
    page,
    context,
  }) => {
    // Leaves this tab waiting at the sign-on page while a colleague signs in next door.
    await new LoginPage(page).enterEmail(email)
    // A second page of the same context shares its local storage, as two tabs of one browser do.
    const otherTab = await context.newPage()
    await new LoginPage(otherTab).signIn(PEOPLE.employee.email)
    await expect(otherTab.getByText('Emma')).toBeVisible()
    const audits = new AuditPages(otherTab)
    await audits.open('Daily cleaning round')
    await audits.choice(FLOORS, 'Yes').check()

    await page.getByRole('button', { name: 'Sign in' }).click()
    const question = page.getByRole('alertdialog')
    await expect(question).toContainText('Unsynchronised')
    // Declining ends the late sign-in: the colleague stays signed in, and the answer given in the
    // audit is still ticked.
    await question.getByRole('button', { name: 'Cancel' }).click()
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Emma')).toBeVisible()
    await audits.open('Daily cleaning round')
    await expect(audits.choice(FLOORS, 'Yes')).toBeChecked()
  })

  // A 401 is the user's own refusal and gets its own message, while a 503 gets the general one.
  // "as const" keeps each pair typed as status and message.
  for (const [status, message] of [
    [401, REFUSAL],
    [503, 'Something went wrong'],
  ] as const)
    test(`can try again when the sign-on brought a ${status} and no tokens`, async ({ page, gateway }) => {
      await gateway.addFault({ call: EXCHANGE, status, times: 1 })
      const login = new LoginPage(page)
      await login.signInAtIdentityGateway(email)
      await expect(page.getByText(message)).toBeVisible()
      await login.signInAtIdentityGateway(email)
      await expect(page).toHaveURL('/home')
    })
})

// Runs outside the group, so the default user is signed in. The return address is opened without a
// sign-on before it, and no exchange may follow.
test('a return that nothing here started replaces no session', async ({ page, gateway }) => {
  await page.goto(returnPath)
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Emma')).toBeVisible()
  expect(await gateway.callsOf(EXCHANGE)).toEqual([])
})
