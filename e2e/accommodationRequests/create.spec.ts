/*
 * Takes accommodation requests from the list through form and summary to the thanks or the
 * failure, and compares what the screens show with the bodies that reached the gateway.
 * `startRequest` opens the form, “Next” leads to the summary and “Submit” sends. Faults and held
 * calls have to be set up before the step that sends the call they concern. The tests sign in as
 * 'lodger', except for the last group, which overrides this with 'host'.
 */
import type { Page } from '@playwright/test'
import { HARBOUR_COURT, OBSERVATORY } from '../../gateway/data/sites'
import type { GatewayControl } from '../support/gateway'
import { holdCall } from '../support/holdCall'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

const CREATION = 'POST /v1/accommodationrequests'

/**
 * `exact` counts for strings only: a pattern such as /Arrival date/ still matches a part of the
 * name.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
/**
 * Matches a part of the name and ignores case, so the name has to be long enough to single out one
 * field; `fill` throws on two matches.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name })
const row = (page: Page, name: string) => page.getByRole('listitem').filter({ hasText: name })

async function startRequest(page: Page) {
  await page.goto('/accommodation_request')
  await button(page, 'New request').click()
  // Callers can rely on a drawn form from here on, also for `all()`, which doesn't wait for
  // elements.
  await expect(field(page, 'Comment')).toBeVisible()
}

/**
 * Reads the latest creation. Call it once the result is on screen: before the first call has
 * arrived there is no body to read, and this throws.
 */
async function readRequest(gateway: GatewayControl) {
  const call = (await gateway.callsOf(CREATION)).at(-1)
  return JSON.parse(call!.body) as Record<string, string>
}

/** Picks a day of the next month. */
async function pickDay(page: Page, name: string, day: number) {
  await button(page, new RegExp(name)).click()
  // A day of the next month lies ahead whatever today's date is.
  await page.getByRole('button', { name: 'Next Month' }).click()
  // The word boundary keeps day 4 from matching 14 or 24, and the rest asks for a month and a
  // year, as in “14 June 2030”.
  await page.getByRole('button', { name: new RegExp(`\\b${day} \\w+ \\d{4}`) }).click()
}

test.use({ signedInAs: 'lodger' })

// One zone is ahead of UTC and one behind, so a mix-up of local time and UTC shows. 19:05 in
// Auckland is 06:05 or 07:05 UTC on the same day, while in Los Angeles it is 02:05 or 03:05 UTC on
// the next day.
for (const timezoneId of ['Pacific/Auckland', 'America/Los_Angeles']) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId })

    test('a guest’s stay is asked for, corrected, sent in UTC and listed', async ({ page, gateway }) => {
      await startRequest(page)
      await button(page, 'Someone else').click()
      await field(page, 'Phone number of guest').fill('+3212345678')
      await field(page, 'Guest first name').fill('Amina')
      await field(page, 'Guest last name').fill('Duval')
      await pickDay(page, 'Arrival date', 14)
      await button(page, /Arrival time/).click()
      await page.getByTestId('time-picker-hours').click()
      // The digits fill the hours and then the minutes: 1905 becomes 19:05.
      await page.keyboard.type('1905')
      await button(page, 'Validate').click()
      await field(page, 'Comment').fill('A quiet room.')
      await button(page, 'Next').click()

      await expect(row(page, 'affected')).toContainText('Amina Duval')
      await expect(row(page, 'Arrival')).toContainText(/14\/\d\d\/\d{4} - 19:05/)
      // No departure was picked: for an arrival on the 14th the form proposes noon on the 15th.
      await expect(row(page, 'Departure')).toContainText(/15\/\d\d\/\d{4} - 12:00/)
      await row(page, 'Comment').getByRole('link').click()
      await field(page, 'Comment').fill('A quiet room.\nNo breakfast.')
      await button(page, 'Return to the previous page').click()
      await expect(row(page, 'Comment')).toContainText('No breakfast.')
      // The second click must not send a second request, which the count of calls below verifies.
      await button(page, 'Submit').dblclick()
      await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible()

      expect(await gateway.callsOf(CREATION)).toHaveLength(1)
      // The two times depend on today's date and are checked apart. What remains has to match
      // exactly, so an extra property fails too.
      const { arrivalDateTime, departureDateTime, ...request } = await readRequest(gateway)
      expect(request).toEqual({
        siteId: HARBOUR_COURT.id,
        phoneNumber: '+3212345678',
        description: 'A quiet room.\nNo breakfast.',
        guestUserName: 'Amina Duval',
      })
      // Converts back to the zone of the browser, since the test itself runs in that of the
      // machine. A missing time becomes “Invalid Date” and fails the match.
      const onClock = (time = '') => new Date(time).toLocaleString('en-GB', { timeZone: timezoneId })
      expect(onClock(arrivalDateTime)).toMatch(/^14.* 19:05:00$/)
      expect(onClock(departureDateTime)).toMatch(/^15.* 12:00:00$/)
      // An offset such as +12:00 would name the same moment and pass the two checks above, so the
      // UTC notation needs its own.
      expect(arrivalDateTime).toMatch(/:\d\d\.\d{3}Z$/)

      await page.goto('/accommodation_request')
      await expect(page.getByText(/Arrival: \w+, 14\/\d\d\/\d{4} - 19:05/)).toBeVisible()
    })
  })
}

for (const [how, fault] of [
  ['is refused', { status: 400 }],
  ['fails on the server', { status: 500 }],
  ['is cut off', { drop: true }],
] as const) {
  test(`a request that ${how} can be sent again as it was`, async ({ page, gateway }) => {
    // The fault is used up by the first attempt, so the second one gets through.
    await gateway.addFault({ call: CREATION, times: 1, ...fault })
    await startRequest(page)
    await field(page, 'Your phone number').fill('3224423')
    await field(page, 'Comment').fill('A quiet room.')
    await button(page, 'Next').click()
    await button(page, 'Submit').click()
    await expect(page.getByRole('heading', { name: 'Oops!' })).toBeVisible()

    await button(page, 'Try again').click()
    await expect(field(page, 'Your phone number')).toHaveValue('3224423')
    await button(page, 'Next').click()
    await button(page, 'Submit').click()
    await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible()
    const [first, second] = await gateway.callsOf(CREATION)
    // Compared as text, so that even a time that moved by a millisecond between the attempts would
    // fail.
    expect(second!.body).toBe(first!.body)

    await button(page, 'Create another request').click()
    await expect(field(page, 'Your phone number')).toHaveValue('')
    await expect(field(page, 'Comment')).toHaveValue('')
  })
}

test('a summary whose file is missing leaves the form as it was', async ({ page }) => {
  let isMissing = true
  // The flag is read at each request, so changing it later is enough to let the file through, with
  // the route still in place.
  await page.route('**/assets/CreateSummary-*.js', route =>
    isMissing ? route.fulfill({ status: 404 }) : route.continue(),
  )
  await startRequest(page)
  await field(page, 'Comment').fill('A quiet room.')
  await button(page, 'Next').click()
  await expect(button(page, 'Reload')).toBeVisible()
  isMissing = false
  await button(page, 'Retry').click()
  await expect(row(page, 'Comment')).toContainText('A quiet room.')
})

test('a request that fails after its user went back through the form is there again', async ({
  page,
  gateway,
}) => {
  // The three seconds leave time to go back two steps while the call is under way. Its failure
  // then has to reach a user who is no longer on the summary.
  await gateway.addFault({ call: CREATION, delay: 3000, status: 500 })
  await startRequest(page)
  await field(page, 'Comment').fill('A quiet room.')
  await button(page, 'Next').click()
  await button(page, 'Submit').click()
  await page.goBack()
  await button(page, 'Return to the previous page').click()
  await expect(page.getByRole('heading', { name: 'Oops!' })).toBeVisible()
  await button(page, 'Try again').click()
  await expect(field(page, 'Comment')).toHaveValue('A quiet room.')

  // Leaving the form again leads to the failure once more, and the entries have to survive this
  // second round too.
  await button(page, 'Return to the previous page').click()
  await button(page, 'Try again').click()
  await expect(field(page, 'Comment')).toHaveValue('A quiet room.')
})

test('the user and the guest each have a phone number, also after a look at the summary', async ({
  page,
}) => {
  await startRequest(page)
  await expect(field(page, 'Your phone number')).toHaveValue('+32470123456')
  await field(page, 'Comment').fill('A quiet room.')
  await button(page, 'Someone else').click()
  await field(page, 'Phone number of guest').fill('12 34')
  await expect(page.getByText('The phone number is not valid')).toBeVisible()
  await field(page, 'Phone number of guest').fill('111111')
  await field(page, 'Guest first name').fill('Amina')
  await field(page, 'Guest last name').fill('Duval')
  // Pressing the choice that is already active must not empty the guest's fields.
  await button(page, 'Someone else').click()
  await expect(field(page, 'Phone number of guest')).toHaveValue('111111')

  await button(page, 'Next').click()
  await row(page, 'Phone number').getByRole('link').click()
  await button(page, 'Me').click()
  await expect(field(page, 'Your phone number')).toHaveValue('+32470123456')
  // “Enter” in a field takes the form to the summary, as “Next” does.
  await field(page, 'Your phone number').press('Enter')
  await expect(row(page, 'affected')).toContainText('Me')
  await expect(row(page, 'Phone number')).toContainText('+32470123456')
})

test('the way back from the thanks leads to an empty form', async ({ page }) => {
  await startRequest(page)
  await field(page, 'Comment').fill('A quiet room.')
  await button(page, 'Next').click()
  await button(page, 'Submit').click()
  await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible()
  // The history still holds the form, but what was sent must not be in it, or it could go out
  // twice.
  await page.goBack()
  await expect(field(page, 'Comment')).toHaveValue('')
})

test('a request that arrives late leaves a message about another one alone', async ({ page }) => {
  await startRequest(page)
  await field(page, 'Comment').fill('A quiet room.')
  await button(page, 'Next').click()
  // Has to be in place before “Submit”. The call then waits for `letArrive`, so the order of
  // events doesn't hang on a delay.
  const letArrive = await holdCall(page, '/v1/accommodationrequests')
  await button(page, 'Submit').click()
  await page.goBack()
  await page.goBack()
  await page.getByTestId('tile').last().click()
  await button(page, 'Update us').click()
  // By now the text belongs to a different request. The late arrival must neither clear it nor
  // lead away from it.
  await page.getByRole('textbox').fill('We arrive late.')
  await letArrive()
  await expect(page.getByRole('textbox')).toHaveValue('We arrive late.')
})

test('what is missing is told, and a new request starts without what was left behind', async ({ page }) => {
  await startRequest(page)
  // One character more than the limit of 250.
  await field(page, 'Comment').fill('x'.repeat(251))
  await expect(page.getByText('Maximum number of characters is 250')).toBeVisible()
  // Spaces alone count as no comment, hence “Comment is required” below.
  await field(page, 'Comment').fill('   ')
  await field(page, 'Your phone number').fill('')
  await button(page, 'Next').click()
  await expect(page.getByText('Comment is required')).toBeVisible()
  await expect(page.getByText('The phone number is required')).toBeVisible()
  await expect(field(page, 'Your phone number')).toBeFocused()

  await button(page, 'Return to the previous page').click()
  await button(page, 'New request').click()
  await expect(field(page, 'Comment')).toHaveValue('')
  await expect(field(page, 'Your phone number')).toHaveValue('+32470123456')
})

test('a list that stayed open overnight leads to a request from today on', async ({ page }) => {
  // Set before the page's own code runs, with a value far beyond the 25 hours that the clock is
  // about to jump.
  await page.addInitScript(() => localStorage.setItem('accessTokenValidTill', '9999999999999'))
  // Installed before the first navigation, so that the page takes its dates and timers from this
  // clock from the start.
  await page.clock.install()
  await startRequest(page)
  const arrival = button(page, /Arrival date/)
  const yesterday = await arrival.textContent()
  await button(page, 'Return to the previous page').click()
  // As long as a day can be, when the clocks are put back.
  await page.clock.fastForward('25:00:00')
  await button(page, 'New request').click()
  // The slash shows that a date is filled in. Without this wait the next line would also pass on a
  // button that has none yet.
  await expect(arrival).toContainText('/')
  await expect(arrival).not.toHaveText(yesterday!)
})

test('a time that was picked just before the next step counts', async ({ page }) => {
  await new Phone(page).install()
  await startRequest(page)
  await field(page, 'Comment').fill('A quiet room.')
  // The two inputs are told apart by position alone: arrival comes first, departure second.
  const [arrival, departure] = await page.getByTestId('invisible-time-input').all()
  await arrival!.fill('23:58')
  await departure!.fill('07:15')
  // Follows the last `fill` directly, with no confirmation of the time in between.
  await button(page, 'Next').click()
  await expect(row(page, 'Arrival')).toContainText('23:58')
  await expect(row(page, 'Departure')).toContainText('07:15')
})

test('the summary names a site that is not among the user’s own', async ({ page, gateway }) => {
  // Leaves the user a single site of their own, while the form still offers the other one. The
  // summary therefore can't take the name from this answer.
  await gateway.addFault({ call: 'GET /v1/sites/user-available', status: 200, body: [HARBOUR_COURT] })
  await startRequest(page)
  await page.getByRole('combobox', { name: 'Site location' }).click()
  await page.getByRole('option', { name: OBSERVATORY.name }).click()
  await field(page, 'Comment').fill('A quiet room.')
  await button(page, 'Next').click()
  await expect(row(page, 'Site')).toContainText(OBSERVATORY.name)
})

test.describe('where rooms are for guests only', () => {
  test.use({ signedInAs: 'host' })

  test('the guest’s e-mail goes along, and is asked for again after a reload', async ({ page, gateway }) => {
    await page.goto('/accommodation_request')
    await expect(page.getByRole('heading', { name: 'Guest Request' })).toBeVisible()
    await button(page, 'New request').click()
    await expect(page.getByRole('combobox', { name: 'Site location' })).toBeDisabled()
    await expect(button(page, 'Someone else')).toBeHidden()
    // Loading the summary by its address starts with nothing filled in. “Submit” must then send
    // nothing and lead to the form with its errors.
    await page.goto('/accommodation_request/create-summary')
    await button(page, 'Submit').click()
    await expect(page.getByText('Email of guest is required')).toBeVisible()
    expect(await gateway.callsOf(CREATION)).toEqual([])

    await field(page, 'Email of guest').fill('amina@example.com')
    await field(page, 'Guest first name').fill('Amina')
    await field(page, 'Guest last name').fill('Duval')
    await field(page, 'Comment').fill('A quiet room.')
    await button(page, 'Next').click()
    await expect(row(page, 'Email of guest')).toContainText('amina@example.com')
    await button(page, 'Submit').click()
    await expect(page.getByRole('heading', { name: 'Thank you' })).toBeVisible()
    expect(await readRequest(gateway)).toMatchObject({
      siteId: OBSERVATORY.id,
      phoneNumber: '123456789',
      description: 'A quiet room.\nemail: amina@example.com',
      guestUserName: 'Amina Duval',
    })
  })
})
