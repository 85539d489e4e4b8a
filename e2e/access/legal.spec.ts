/*
 * Checks when legal documents stand in a user's way and how that user gets past them: by
 * acknowledging, by signing out, or because a failing service lets them through. Faults at the
 * gateway decide which documents seem outstanding or missing. Further tests cover reading
 * documents without an account, where the country named by the visitor selects the text.
 */
import { PEOPLE } from '../../gateway/data/accounts'
import { LEGAL_DOCUMENTS } from '../../gateway/data/legalDocuments'
import { LoginPage } from '../support/loginPage'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

const ACKNOWLEDGEMENTS = '/v1/legaldocuments/acknowledgements'
/**
 * An unknown name makes this throw, so a typing error stops the test instead of putting
 * `undefined` into a path.
 */
const idOf = (name: string) => LEGAL_DOCUMENTS.find(({ type }) => type.name === name)!.id

test.describe('a user whose policy has changed', () => {
  test.use({ signedInAs: 'behindOnPolicies' })

  test('reads the new one and gets on once it is acknowledged', async ({ page, gateway }) => {
    // The first acknowledgement fails and the second press gets through. The user must stay on the
    // document in between.
    await gateway.addFault({ call: `POST ${ACKNOWLEDGEMENTS}`, status: 500, times: 1 })
    await page.goto('/notifications')
    await expect(page.getByText('The “Privacy Policy” have been modified')).toBeVisible()
    await expect(page.getByText('We keep your name')).toBeVisible()
    const acknowledge = page.getByRole('button', { name: 'Acknowledge' })
    await acknowledge.click()
    await expect(page.getByText('Something went wrong')).toBeVisible()
    await acknowledge.click()
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Maya')).toBeVisible()
  })

  test('can sign out when the new one has no text', async ({ page, gateway }) => {
    // The call succeeds but carries no document. The user can't acknowledge anything then, so the
    // page has to offer both another try and a way out.
    await gateway.addFault({
      call: `GET /v1/legaldocuments/${idOf('privacy_policy')}`,
      status: 200,
      body: { data: null },
    })
    await page.goto('/home')
    await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible()
    await page.getByRole('button', { name: 'Log out' }).click()
    await expect(page.getByRole('heading', { name: 'Welcome to Kestra' })).toBeVisible()
  })
})

test.describe('a user whose policy has changed since their last login', () => {
  test.use({ signedInAs: null })

  test('gets to the page that they wanted once it is acknowledged', async ({ page }) => {
    await page.goto('/events')
    await expect(page).toHaveURL('/access/login')
    await new LoginPage(page).signIn(PEOPLE.behindOnPolicies.email)
    await page.getByRole('button', { name: 'Acknowledge' }).click()
    // The address asked for before the login has to survive two detours, the login page and the
    // acknowledgement.
    await expect(page).toHaveURL('/events')
  })
})

test('a phone has the policy acknowledged first, then the terms', async ({ page, gateway }) => {
  await new Phone(page).install()
  // With no acknowledgement on record, both the policy and the terms are outstanding. The fault
  // persists, so the gateway keeps saying so even after the first is sent.
  await gateway.addFault({ call: `GET ${ACKNOWLEDGEMENTS}`, status: 200, body: { acknowledgements: [] } })
  await page.goto('/home')
  await expect(page.getByText('These terms apply to everybody')).toBeVisible()
  const agree = page.getByRole('button', { name: 'I agree' })
  // The button stays locked until the sentence of consent is clicked.
  await expect(agree).toBeDisabled()
  await page.getByText('I accept these Terms and Conditions.').click()
  await agree.click()
  const getAcknowledged = async () =>
    (await gateway.callsOf(`POST ${ACKNOWLEDGEMENTS}`)).map(
      ({ body }) => (JSON.parse(body) as { documentId: string }).documentId,
    )
  await expect.poll(getAcknowledged).toEqual([idOf('privacy_policy'), idOf('terms_of_use')])
})

for (const call of [`GET ${ACKNOWLEDGEMENTS}`, 'GET /v1/legaldocuments'])
  test(`nobody stays outside because ${call} fails`, async ({ page, gateway }) => {
    // Both calls fail for good here, so the client has to open home without knowing what is
    // outstanding.
    await gateway.addFault({ call, status: 500 })
    await page.goto('/')
    await expect(page.getByText('Emma')).toBeVisible()
  })

test('a document that did not come is asked for again', async ({ page, gateway }) => {
  await gateway.addFault({ call: `GET /v1/legaldocuments/${idOf('terms_of_use')}`, drop: true })
  await page.goto('/legal/terms_of_use/current')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByText('These terms apply to everybody')).toBeVisible()
})

test.describe('somebody who is not signed in', () => {
  test.use({ signedInAs: null })

  test('reads the policy of the country they name', async ({ page, gateway }) => {
    // This script runs before the page's own on each load. `??=` sets the code only if none is
    // stored, so the country chosen later is not overwritten. With `XX` stored, the page asks for
    // a country.
    await page.addInitScript(() => (localStorage.currentGeoCode ??= 'XX'))
    await gateway.addFault({ call: 'GET /v1/publicdocuments/*', status: 500, times: 1 })
    await page.goto('/public_legal/privacy_policy')
    const dialog = page.getByRole('dialog')
    await dialog.getByText('Belgium').click()
    await dialog.getByRole('button', { name: 'Validate' }).click()
    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(page.getByText('We keep your name')).toBeVisible()
    const calls = await gateway.callsOf('GET /v1/publicdocuments/224960001')
    // The failed call and its retry must both carry Belgium. A call sent before the choice would
    // show up here as a further entry.
    expect(calls.map(({ query }) => query.geoCode)).toEqual([['BE'], ['BE']])
  })

  test('learns that a document does not exist', async ({ page }) => {
    // Every plain object inherits a property called `constructor`, so looking the name up
    // carelessly would find something. It has to count as unknown, just like `secrets`.
    for (const name of ['secrets', 'constructor']) {
      await page.goto(`/public_legal/${name}`)
      await expect(page.getByText('does not exist')).toBeVisible()
    }
  })
})
