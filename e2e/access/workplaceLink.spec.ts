/*
 * Opens the app through a portal's link that brings its own token, region and page to show. The
 * tests cover who may take over a session and when the user is asked first, what becomes of unsent
 * audits, and how bad links or a failing gateway end. Most build their address with createLink,
 * open it over an existing or an absent session, and then look at the page and at local storage.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { AuditPages, FLOORS } from '../support/auditPages'
import type { GatewayControl } from '../support/gateway'
import { expect, test } from '../support/test'

const CONTEXT = 'GET /v1/user/context'

/**
 * Signs the manager in at the gateway for a token, without touching the session in the page. The
 * changes are spread last and so win over the defaults: { geoCode: '' } leaves the parameter in
 * the address, but empty.
 */
async function createLink(gateway: GatewayControl, changes: Record<string, string> = {}) {
  const { access_token: token } = await gateway.signIn(PEOPLE.manager.email)
  const query = { regionCode: 'EU', geoCode: 'UK', token, module: 'Account/Language', ...changes }
  return `/workplace/auth?${new URLSearchParams(query)}`
}

test('a portal’s link takes over from another user only if they agree', async ({ page, gateway }) => {
  await page.goto(await createLink(gateway))
  await expect(page.getByRole('heading', { name: PEOPLE.manager.email })).toBeVisible()
  // Declining must leave the session of the default user as it was.
  await page.getByRole('button', { name: 'Cancel' }).click()
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Emma')).toBeVisible()

  await page.goto(await createLink(gateway))
  await page.getByRole('button', { name: 'Login' }).click()
  await expect(page).toHaveURL('/account/language')
  await page.goto('/home')
  await expect(page.getByText('Ines')).toBeVisible()
  // Copied into a plain object first, so that it can be handed from the page to the test.
  expect(await page.evaluate(() => Object.fromEntries(Object.entries(localStorage)))).toMatchObject({
    currentGeoCode: 'UK',
    userEmail: PEOPLE.manager.email,
  })
  // The link brings an access token alone. A refresh token left from the user before would belong
  // to the wrong person.
  expect(await page.evaluate(() => localStorage.getItem('refreshToken'))).toBeNull()
})

test('a link for somebody else deletes an unsent audit only if its user agrees', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  await audits.open('Daily cleaning round')
  await audits.choice(FLOORS, 'Yes').check()

  // Leaves the audit unsent, with the answer just ticked.
  await page.goto(await createLink(gateway))
  const login = page.getByRole('button', { name: 'Login' })
  const question = page.getByRole('alertdialog')
  await login.click()
  await expect(question).toContainText('Unsynchronised')
  // Turns down the deletion and not the link, so the link's page stays and "Login" can be pressed
  // again.
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect(page.getByRole('heading', { name: PEOPLE.manager.email })).toBeVisible()

  // It would not be asked again if the audit were gone.
  await login.click()
  await question.getByRole('button', { name: 'Confirm' }).click()
  await expect(page).toHaveURL('/account/language')
})

test('who goes back from a link for somebody else finds their own data', async ({ page, gateway }) => {
  const audits = new AuditPages(page)
  await audits.open('Daily cleaning round')
  // Opening the link alone changes nothing yet; the takeover needs "Login", which is not pressed
  // here.
  await page.goto(await createLink(gateway))
  await expect(page.getByRole('heading', { name: PEOPLE.manager.email })).toBeVisible()
  await page.goBack()
  await expect(audits.choice(FLOORS, 'Yes')).toBeVisible()
})

test('a link for whoever is signed in asks nothing', async ({ page, gateway }) => {
  const { access_token: token } = await gateway.signIn(PEOPLE.employee.email)
  // Swaps in the token of the user who is already signed in, so the page opens without a press on
  // "Login".
  await page.goto(await createLink(gateway, { token }))
  await expect(page).toHaveURL('/account/language')
})

test('the link’s token is gone from the address before the gateway is asked for anything', async ({
  page,
  gateway,
}) => {
  // Notes the page's address at the moment of each gateway request. Looking at the end alone would
  // not show that the token was still there when a request went out.
  const addresses: string[] = []
  page.on('request', request => {
    if (/\/(tolv-)?api\//.test(request.url())) addresses.push(page.url())
  })
  await page.goto(await createLink(gateway))
  await page.getByRole('button', { name: 'Login' }).click()
  await expect(page).toHaveURL('/account/language')
  expect(addresses.filter(address => address.includes('token'))).toEqual([])
  // Going back must not bring the token up again from the browser's history.
  await page.goBack()
  expect(page.url()).not.toContain('token')
})

// Each entry spoils one parameter and leaves the others good, so a failing test points at the
// check concerned. The last region begins with a real one but goes on as a path.
for (const [reason, changes] of Object.entries<Record<string, string>>({
  'has no geography': { geoCode: '' },
  'has a token that is none': { token: 'nonsense' },
  'has a region that is none': { regionCode: 'EU/../x' },
}))
  test(`a link that ${reason} leaves the session alone`, async ({ page, gateway }) => {
    await page.goto(await createLink(gateway, changes))
    await expect(page.getByText('Emma')).toBeVisible()
    await expect(page).toHaveURL('/home')
  })

test('a forged link signs nobody out, and leaves an audit that nobody has sent', async ({
  page,
  gateway,
}) => {
  const audits = new AuditPages(page)
  // A locator looks for its element when it is used, so it can be made before the audit is open
  // and used again after the page has changed.
  const answer = audits.choice(FLOORS, 'Yes')
  await audits.open('Daily cleaning round')
  await answer.check()

  // Keeps the first two parts of a real token, so its claims can still be read; only the signature
  // is wrong.
  const [head, claims] = (await gateway.signIn(PEOPLE.manager.email)).access_token.split('.')
  await page.goto(await createLink(gateway, { token: `${head}.${claims}.forged`, regionCode: 'NA' }))
  await expect(page.getByText('Emma')).toBeVisible()
  // The link asked for region NA. The stored region must stay EU, so nothing from the link may be
  // kept before its token is accepted.
  expect(await page.evaluate(() => localStorage.getItem('currentRegionCode'))).toBe('EU')
  await audits.open('Daily cleaning round')
  await expect(answer).toBeChecked()
})

test.describe('after a session that ended at the contacts', () => {
  test.use({ signedInAs: null })

  for (const [module, title] of [
    ['Account/Language', 'Language'],
    ['', 'Contacts'],
  ] as const)
    test(`a link to "${module}" opens the page "${title}"`, async ({ page, gateway }) => {
      // Visited while signed out, this leads to the login, and the app remembers where the user
      // wanted to go.
      await page.goto('/contacts')
      await expect(page).toHaveURL('/access/login')
      await page.goto(await createLink(gateway, { module }))
      await expect(page).toHaveTitle(`${title} - Kestra`)
    })
})

test.describe('when the gateway does not let the user in', () => {
  test.use({ signedInAs: null })

  test('a refusal ends at the login page', async ({ page, gateway }) => {
    // Not limited in number, so asking once more would be refused too.
    await gateway.addFault({ call: CONTEXT, status: 403 })
    await page.goto(await createLink(gateway))
    await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
    // The refused token must not stay behind as if it were a session.
    expect(await page.evaluate(() => localStorage.getItem('accessToken'))).toBeNull()
  })

  test('a broken connection can be tried again', async ({ page, gateway }) => {
    await gateway.addFault({ call: CONTEXT, drop: true })
    await page.goto(await createLink(gateway))
    const retry = page.getByRole('button', { name: 'Retry' })
    await expect(retry).toBeVisible()
    // Has to come before the press on "Retry", or the second attempt would be dropped as well.
    await gateway.clearFaults()
    await retry.click()
    await expect(page).toHaveURL('/account/language')
  })

  test('who doesn’t want to try again ends at the login page', async ({ page, gateway }) => {
    await gateway.addFault({ call: CONTEXT, drop: true })
    await page.goto(await createLink(gateway))
    // Nobody is signed in, so the way home ends at the login.
    await page.getByRole('button', { name: 'Go to home' }).click()
    await expect(page).toHaveURL('/access/login')
  })
})
