/*
 * Checks what opening a place's QR address leads to for a user who is signed in, has no site yet
 * or is not signed in. Paths for the scans come from the same data that the test gateway uses, so
 * a code is valid unless a test adds a fault or a bad survey link. Faults in the validation are
 * added before the scan, because validation runs while the page starts. The gateway's record of
 * calls then shows whether the code was validated once or not at all.
 */
import type { Page } from '@playwright/test'
import { PASSWORD, PEOPLE } from '../../gateway/data/accounts'
import { findLocations } from '../../gateway/data/locations'
import { OBSERVATORY, RIVERSIDE } from '../../gateway/data/sites'
import { expect as expectSoon, test } from '../support/test'

/** A longer timeout: before the page shows, the client starts, validates the code and reloads the user's data. */
const expect = expectSoon.configure({ timeout: 45_000 })

const VALIDATION = 'GET /v1/servicerequests/validateqrcode'
const LOCATIONS = 'GET /v1/servicerequests/locations'
const DEAD_CODE = 'The QR code you scanned no longer works.'

/**
 * Picks the first location without children, so the code stands for an end point of the location
 * tree. The path starts with a slash and holds the site id and then the location id, which is why
 * the callers append it directly to "qr" or "qrcreate".
 */
function placeIn(siteId: string) {
  const location = findLocations(siteId)!.find(({ hasChild }) => !hasChild)!
  return { ...location, path: `/${siteId}/${location.id}` }
}
const own = placeIn(RIVERSIDE.id)
const other = placeIn(OBSERVATORY.id)

const scan = (page: Page, path: string) => page.goto(`/service_request/qr${path}`)
/**
 * The base64 text goes into the query without URL encoding, so a "+" in it reaches the client as a
 * bare "+".
 */
const toSurveyLink = (text: string) => `surveyLink=${Buffer.from(text).toString('base64')}`
const welcome = (page: Page) => page.getByRole('heading', { name: /^Welcome! / })

test('a code of the own site opens a request for its place', async ({ page, gateway }) => {
  await scan(page, own.path)
  await expect(welcome(page)).toBeVisible()
  await expect(page.getByText('You have changed location')).toBeHidden()
  expect(await gateway.callsOf(VALIDATION)).toHaveLength(1)

  await page.getByRole('button', { name: 'Create a service request' }).click()
  await expect(page).toHaveURL(`/service_request/qrcreate${own.path}/describe`)
  await expect(page.getByText(own.name)).toBeVisible()
})

test('a code of another site takes the user there and says so', async ({ page, gateway }) => {
  await scan(page, other.path)
  await expect(page.getByText('You are now at Observatory Tower')).toBeVisible()
  expect(await gateway.callsOf(VALIDATION)).toHaveLength(1)
  await page.getByRole('button', { name: 'Go to home' }).click()
  await expect(page).toHaveURL('/home')
})

for (const [why, fault] of [
  ['that is refused', { call: VALIDATION, status: 403 }],
  ['that the server fails on', { call: VALIDATION, status: 500 }],
  ['whose answer names no site', { call: VALIDATION, status: 200, body: {} }],
] as const) {
  test(`a code ${why} ends on a page that says so`, async ({ page, gateway }) => {
    // The scanned path itself is valid, so only this fault can make the code fail. It has no limit
    // on its uses and would also meet a repeated validation.
    await gateway.addFault(fault)
    await scan(page, own.path)
    await expect(page).toHaveURL('/error')
    await expect(page.getByText(DEAD_CODE)).toBeVisible()
  })
}

test('a code that can’t be checked for lack of signal is not called dead', async ({ page, gateway }) => {
  await gateway.addFault({ call: VALIDATION, drop: true })
  await scan(page, own.path)
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  // The fault would drop each further validation too, so it has to go before "Retry" can succeed.
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(welcome(page)).toBeVisible()
})

test('the site decides whether a code offers its survey', async ({ page, gateway }) => {
  // The option's value is the text 'true', not a boolean. The survey link in the scan is a valid
  // one, which leaves this option as the reason for the hidden button.
  const option = { name: 'disableShareFeedbackViaQr', code: 'x', value: 'true' }
  const body = { availableServices: [{ name: 'ServiceRequests', setupOptions: [option] }] }
  await gateway.addFault({ call: 'GET /v1/sites/*/available-services', status: 200, body })
  await scan(page, `${own.path}?${toSurveyLink('https://surveys.example.com/')}`)
  await expect(welcome(page)).toBeVisible()
  await expect(page.getByRole('button', { name: 'Share a feedback' })).toBeHidden()
})

test.describe('without a site', () => {
  test.use({ signedInAs: 'withoutSite' })
  test('the user chooses one first', async ({ page, gateway }) => {
    await scan(page, own.path)
    await expect(page).toHaveURL('/sites')
    // An empty list proves that the client turned to the choice of a site before it asked about
    // the code.
    expect(await gateway.callsOf(VALIDATION)).toEqual([])
  })
})

test.describe('not signed in', () => {
  test.use({ signedInAs: null })

  test('the user signs in on the way and comes back to the scanned place', async ({ page, gateway }) => {
    await scan(page, own.path)
    await expect(welcome(page)).toBeVisible()
    // Without a session the welcome page has to show from the address alone, so neither the
    // validation nor the list of locations may have been asked for.
    expect([...(await gateway.callsOf(VALIDATION)), ...(await gateway.callsOf(LOCATIONS))]).toEqual([])

    // The late context makes the client return from the login before it knows the user's site. The
    // scanned place must survive that gap.
    await gateway.addFault({ call: 'GET /v1/user/context', delay: 1500 })
    await page.getByRole('button', { name: 'Create a service request' }).click()
    await page.getByRole('textbox', { name: 'Email address' }).fill(PEOPLE.employee.email)
    await page.getByRole('button', { name: 'Continue' }).click()
    await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD)
    await page.getByRole('button', { name: 'Login' }).click()

    await expect(page).toHaveURL(`/service_request/qrcreate${own.path}/describe`)
    await expect(page.getByText(own.name)).toBeVisible()
    // One step back must reach the welcome page, so the login pages may not remain in between.
    await page.goBack()
    await expect(welcome(page)).toBeVisible()
  })

  for (const survey of ['https://surveys.example.com/s~1', 'http://surveys.example.com/s/~1']) {
    test(`a survey at "${survey}" opens beside the app`, async ({ page, context }) => {
      // Guards the test data: "~" is the third byte of its base64 group in both addresses, and its
      // low six bits, 62, are written as "+". For example, "/s~" becomes "L3N+". Query parsers
      // commonly read "+" as a space, so these links show that the client copes with it.
      expect(toSurveyLink(survey)).toContain('+')
      // The route belongs to the context because the survey opens in a new page, which a route on
      // this page would not cover.
      await context.route('*://surveys.example.com/**', route => route.fulfill({ body: 'Survey' }))
      await scan(page, `${own.path}?${toSurveyLink(survey)}`)
      const opened = context.waitForEvent('page')
      await page.getByRole('button', { name: 'Share a feedback' }).click()
      await expect(await opened).toHaveURL(survey)
    })
  }

  // The second address merely begins with the accepted host name, so a check by prefix would let
  // it through. The third can't be parsed as an address.
  for (const link of [
    'https://elsewhere.example/s/1',
    'https://surveys.example.com.elsewhere.example/',
    'no address',
  ]) {
    test(`a survey at "${link}" is refused`, async ({ page }) => {
      await scan(page, `${own.path}?${toSurveyLink(link)}`)
      await expect(page).toHaveURL('/error')
      await expect(page.getByText(DEAD_CODE)).toBeVisible()
    })
  }

  test('a survey that is no text at all is refused', async ({ page }) => {
    // "%25%25" decodes to "%%", which is outside the base64 alphabet, so decoding fails before
    // there is any address to check.
    await scan(page, `${own.path}?surveyLink=%25%25`)
    await expect(page.getByText(DEAD_CODE)).toBeVisible()
  })
})
