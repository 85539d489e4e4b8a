/*
 * Drives the stays pages as the lodger against the local gateway, and checks what the user sees
 * together with the calls that arrived there. The helpers at the top hold what the tests share:
 * call patterns, locators and the way through the check-out dialog. Faults and offers decide how
 * the gateway answers, so a test adds them before the navigation or click that they are meant for.
 */
import type { Page } from '@playwright/test'
import { stay, stays } from '@/modules/Accomodation/mocks/bodies'
import type { StayAction } from '@/modules/Accomodation/types/stay'
import type { GatewayControl } from '../support/gateway'
import { InAppBrowser } from '../support/inAppBrowser'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/stays'
const DETAILS = 'GET /v1/stays/*'
const CHECK_OUT = 'POST /v1/stays/*/checkout'
const ARRIVING = stays.stays[1]!

/**
 * Without exact, a name matches as a part of longer ones and in any case, so 'Ok' could find other
 * buttons.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const tiles = (page: Page) => page.getByTestId('stays-list-item')
const facts = (page: Page) => page.getByTestId('stay-details-list')
const notLoaded = (page: Page) => page.getByText('Something went wrong, data not loaded')

const openStay = (page: Page, id = stay.id) => page.goto(`/accomodation/${id}/details`)

/**
 * Returns after the confirming click without waiting for the answer, so each caller checks the
 * outcome itself.
 */
async function checkOut(page: Page) {
  await button(page, 'Check Out').click()
  await expect(page.getByRole('alertdialog')).toContainText(
    'Check out Harbour Court reservation number 112153',
  )
  await button(page, 'Ok').click()
}

/** Makes the server return these actions for the stay. */
const offer = (gateway: GatewayControl, ...actions: Partial<StayAction>[]) =>
  gateway.addFault({
    call: DETAILS,
    status: 200,
    body: { ...stay, action: actions.map(action => ({ ...stay.action[0], ...action })) },
  })

test.use({ signedInAs: 'lodger' })

test('a stay is found, opened and ended, and the list knows it', async ({ page, gateway }) => {
  await page.goto('/accomodation')
  await expect(tiles(page)).toHaveCount(7)
  // The search spans two facts and ignores case: 'court' is in Harbour Court, '1121' begins
  // reservation number 112153.
  await page.getByRole('searchbox').fill('court 1121')
  await expect(tiles(page)).toHaveCount(2)
  await tiles(page).first().click()
  await expect(facts(page)).toContainText('02-139')
  await expect(facts(page)).toContainText('Night')

  await button(page, 'Return to the previous page').click()
  await expect(page.getByRole('searchbox')).toHaveValue('court 1121')
  await expect(tiles(page)).toHaveCount(2)
  await tiles(page).first().click()
  await checkOut(page)
  await expect(page.getByText('Your checkout has been successfully processed.')).toBeVisible()
  await expect(button(page, 'Provide a feedback')).toBeVisible()
  expect(await gateway.callsOf(CHECK_OUT)).toHaveLength(1)

  await page.goBack()
  await expect(page.getByTestId('accommodation-status')).toHaveText('CheckedOut')
  await expect(button(page, 'Check Out')).toBeHidden()
  await page.goBack()
  await expect(tiles(page).first()).toContainText('CheckedOut')
})

test('a check-out that went through says so, though the stay can’t be read again', async ({
  page,
  gateway,
}) => {
  await openStay(page)
  await expect(facts(page)).toContainText('02-139')
  // Added only once the details show, so the first read succeeds and the one after the check-out
  // gets the 500.
  await gateway.addFault({ call: DETAILS, status: 500 })
  await checkOut(page)
  await expect(page.getByText('Your checkout has been successfully processed.')).toBeVisible()
  // Polled because the second read may come later than the message: one call for opening the page,
  // one after the check-out.
  await expect.poll(() => gateway.callsOf(DETAILS)).toHaveLength(2)
  await expect(button(page, 'Provide a feedback')).toBeVisible()
})

test('past stays stand apart, also after a look at one', async ({ page, gateway }) => {
  // The fault ends after one call, so Retry gets the real list.
  await gateway.addFault({ call: LIST, status: 404, times: 1 })
  await page.goto('/accomodation')
  await expect(notLoaded(page)).toBeVisible()
  await button(page, 'Retry').click()
  await button(page, 'Past').click()
  await expect(tiles(page)).toHaveCount(4)
  await tiles(page).first().getByRole('link', { name: 'See more' }).click()
  await expect(facts(page)).toContainText('To be confirmed')
  await button(page, 'Return to the previous page').click()
  // Four tiles again, not all seven, so the choice of past stays outlived the visit to the
  // details.
  await expect(tiles(page)).toHaveCount(4)
})

test('a stay that no longer exists says so', async ({ page }) => {
  await openStay(page, crypto.randomUUID())
  await expect(page.getByText('Content you are trying to access does not exist.')).toBeVisible()
})

// One zone is ahead of UTC and one behind, so a shift of the date in either direction shows up.
for (const timezoneId of ['Pacific/Auckland', 'America/Los_Angeles']) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId })

    test('a stay shows its own dates, however little else is known', async ({ page, gateway }) => {
      await gateway.addFault({ call: DETAILS, status: 400, times: 1 })
      // These times carry no offset. Taken as UTC, the arrival would show as 9 February in Los
      // Angeles, and the departure as 12 February in Auckland.
      const dates = { arrivalDateLocal: '2023-02-10T00:00:00', departureDateLocal: '2023-02-11T23:59:59' }
      // JSON keeps the null but drops the undefined key, so the client gets an empty action and no
      // customProperties at all.
      const body = { ...stay, ...dates, action: null, customProperties: undefined }
      await openStay(page)
      await expect(notLoaded(page)).toBeVisible()
      await gateway.addFault({ call: DETAILS, status: 200, body })
      await button(page, 'Retry').click()
      await expect(facts(page)).toContainText('Fri, 10/02/2023')
      await expect(facts(page)).toContainText('Sat, 11/02/2023')
      await expect(facts(page)).toContainText('02-139')
    })
  })
}

for (const fault of [{ status: 400 }, { status: 500 }, { drop: true }]) {
  test(`a check-out that ends with ${JSON.stringify(fault)} is told, also to a user who has left`, async ({
    page,
    gateway,
  }) => {
    // The delay leaves time to go back to the list before the failure arrives.
    await gateway.addFault({ call: CHECK_OUT, delay: 1500, ...fault })
    await page.goto('/accomodation')
    await tiles(page).first().click()
    await checkOut(page)
    await button(page, 'Return to the previous page').click()
    // Proves that the user is on the list before the error page takes over.
    await expect(tiles(page).first()).toBeVisible()
    await expect(page).toHaveURL('/error')
    await expect(page.getByRole('heading', { name: 'An error has occured' })).toBeVisible()
  })
}

test('one thing is done at a time, and only a check-out is called one', async ({
  page,
  gateway,
  baseURL,
}) => {
  // Only baseURL is filled in here; {stayId} has no dollar sign and goes to the client as written.
  const url = `${baseURL}/tolv-api/v1/stays/{stayId}/checkout`
  // Both actions share one address, so the address can't tell a check-in from a check-out.
  await offer(gateway, { url, type: 'CheckIn', msgCode: '' }, { url, type: 'CheckOut' })
  // Keeps the first call under way while the second button is clicked.
  await gateway.addFault({ call: CHECK_OUT, delay: 1000 })
  await openStay(page)
  await button(page, 'Check In').click()
  await button(page, 'Check Out').click()
  await expect(page.getByText('Thank you for your staying!')).toBeVisible()
  await expect(page.getByText('Your checkout')).toBeHidden()
  // Either action would be counted here, so a single call means that the second click sent
  // nothing.
  expect(await gateway.callsOf(CHECK_OUT)).toHaveLength(1)
})

test('in a browser a web page opens beside the client, without a way into it', async ({ page }) => {
  await openStay(page, ARRIVING.id)
  // Waiting starts before the click, because a page that opens sooner would be missed.
  const opening = page.context().waitForEvent('page')
  await button(page, 'Check In').click()
  const other = await opening
  await expect(other.getByRole('button', { name: 'Check in to Harbour Court' })).toBeVisible()
  // With a null opener the new page has no handle through which to reach or redirect the client.
  expect(await other.evaluate(() => window.opener as unknown)).toBeNull()
})

test('only web addresses are opened', async ({ page, gateway }) => {
  // If this address ran as a script, it would remove the whole body of the page.
  await offer(gateway, { url: 'javascript:document.body.remove()', msgCode: '', isUserRedirected: true })
  await openStay(page)
  await button(page, 'Check Out').click()
  await expect(page).toHaveURL('/error')
  await expect(page.getByRole('heading', { name: 'An error has occured' })).toBeVisible()
})

test('on a phone the web page closes when it is done; after a long visit nothing more can be done', async ({
  page,
  gateway,
}) => {
  // The clock is replaced before the page loads, so that the client's timers run on the one that
  // is moved forward below.
  await page.clock.install()
  await new Phone(page).install()
  const browser = new InAppBrowser(page)
  await browser.install()
  await openStay(page, ARRIVING.id)
  await button(page, 'Check In').click()
  expect(await browser.getAddress()).toContain(`/gateway/check-in?id=${ARRIVING.id}`)
  await browser.post({ action: 'complete' })
  await expect.poll(() => browser.isClosed()).toBe(true)
  // More than one read means that the stay was fetched again after the first load.
  await expect.poll(async () => (await gateway.callsOf(DETAILS)).length).toBeGreaterThan(1)
  await expect(button(page, 'Check In')).toBeEnabled()

  await button(page, 'Check In').click()
  // This is one minute, passed without waiting. The short visit above left the button enabled;
  // after this one it is disabled.
  await page.clock.fastForward('01:00')
  await browser.post({ action: 'cancel' })
  await expect(button(page, 'Check In')).toBeDisabled()
})
