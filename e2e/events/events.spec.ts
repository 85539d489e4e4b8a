/*
 * Checks the events page, and the events widget of the home page, against a gateway whose answers
 * a test can replace with `addFault`. Tests about dates fix the browser's clock before the first
 * `goto` and answer with events built by `event`; the others lean on the gateway's own data, such
 * as `YOGA`. A fault has to be set before the navigation or click that sends the request it is
 * meant for. The locators go by role and accessible name, so a change of wording in the app shows
 * up here.
 */
import type { Page } from '@playwright/test'
import { EVENTS } from '../../gateway/data/events'
import { OBSERVATORY } from '../../gateway/data/sites'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/events'
const YOGA = 'Yoga at noon'

/**
 * Without `exact` a name matches as a substring and in either case: 'Talk 1' would also find 'Talk
 * 10'.
 */
const tile = (page: Page, name: string) => page.getByRole('group', { name, exact: true })
/**
 * Days and events are both headings inside list items, so one ordered array checks the grouping
 * and the order together.
 */
const headings = (page: Page) => page.getByRole('main').getByRole('listitem').getByRole('heading')
/**
 * The pattern has to fit the button both before and after it is pressed; the state is read from
 * `aria-pressed`, not from the name.
 */
const star = (page: Page, name: string) => tile(page, name).getByRole('button', { name: /Click to make/ })

/**
 * Copies the gateway's first event and replaces only id, name and dates, so place and times are
 * the same for every event made here. The name doubles as the id, so names within one answer must
 * differ.
 */
const event = (name: string, ...eventDates: string[]) => ({ ...EVENTS[0]!, id: name, name, eventDates })

// The two zones lie on either side of UTC. A date such as '2024-03-05' read as midnight UTC would
// be 4 March in Los Angeles, and its events would stand under the wrong day.
for (const timezoneId of ['America/Los_Angeles', 'Pacific/Auckland'])
  test.describe(timezoneId, () => {
    test.use({ timezoneId })

    test('events stand under each of their days, and are found by words', async ({ page, gateway }) => {
      // At this moment it is 01:00 in Los Angeles and 22:00 in Auckland, 5 March in both, so one
      // set of expected days serves both zones. Timers go on running, so the page still loads as
      // usual.
      await page.clock.setFixedTime('2024-03-05T09:00:00Z')
      // The dates of Fair are deliberately not in order: the page has to sort the days itself.
      const events = [event('Fair', '2024-03-06', '2024-03-05'), event('Concert', '2024-03-06')]
      // There is no `times` here, so the same two events also answer the request for past events
      // below.
      await gateway.addFault({ call: LIST, status: 200, body: { events } })
      await page.goto('/events')
      // Fair has two dates and so stands twice, once under each day. On 6 March it comes before
      // Concert, as in the answer.
      const days = ['Tue, 05/03/2024', 'Fair', 'Wed, 06/03/2024', 'Fair', 'Concert']
      await expect(headings(page)).toHaveText(days)

      await page.getByRole('button', { name: 'Past events' }).click()
      // Past days run from the latest to the earliest, while the events within a day keep their
      // order.
      await expect(headings(page)).toHaveText([
        'Wed, 06/03/2024',
        'Fair',
        'Concert',
        'Tue, 05/03/2024',
        'Fair',
      ])
      // Every word has to match, in any order and either case, but not in the same field: 'conc'
      // is part of the name, the rest comes from the fields copied from `EVENTS[0]`. Fair shares
      // those, so 'conc' alone rules it out.
      await page.getByRole('searchbox', { name: 'Search' }).fill('conc RECEPTION 8:30')
      await expect(headings(page)).toHaveText(['Wed, 06/03/2024', 'Concert'])
    })

    test('a picked day lists its events alone, and today is to come', async ({ page, gateway }) => {
      await page.clock.setFixedTime('2024-03-05T09:00:00Z')
      const coming = [event('Coming', '2024-03-05', '2024-03-06')]
      // Past has today among its dates as well. That gives the last check its point: 5 March must
      // list Coming and leave Past out.
      const past = [event('Past', '2024-03-05', '2024-03-04'), event('Yesterday', '2024-03-04')]
      await gateway.addFault({ call: LIST, status: 200, body: { events: coming }, times: 1 })
      await page.goto('/events')
      // The first answer has to be used up before the second one is set, as each of them serves a
      // single request.
      await expect(tile(page, 'Coming').first()).toBeVisible()
      await gateway.addFault({ call: LIST, status: 200, body: { events: past }, times: 1 })
      await page.getByRole('button', { name: 'Past events' }).click()

      // The weekday is part of the name because names match as substrings: '4 March 2024' alone
      // would also fit 14 and 24 March.
      const pick = async (day: string) => {
        await page.getByRole('button', { name: 'Calendar' }).click()
        await page.getByRole('dialog').getByRole('button', { name: day }).click()
      }
      await pick('Monday, 4 March 2024')
      await expect(headings(page)).toHaveText(['Past', 'Yesterday'])
      // The list showed past events until now, so picking today also has to bring back the coming
      // ones.
      await pick('Tuesday, 5 March 2024')
      await expect(headings(page)).toHaveText(['Coming'])
    })
  })

test('a day’s events are there although many others come first in the answer', async ({ page, gateway }) => {
  await page.clock.setFixedTime('2024-03-05T09:00:00Z')
  const talks = Array.from({ length: 30 }, (_, index) => event(`Talk ${index}`, '2024-03-07'))
  // Fair is last of 32 events in the answer, yet its day, 6 March, comes before that of the 30
  // talks. A page that cut the answer short before grouping it by day would lose Fair.
  const events = [event('Yoga', '2024-03-05', '2024-03-07'), ...talks, event('Fair', '2024-03-06')]
  await gateway.addFault({ call: LIST, status: 200, body: { events } })
  await page.goto('/events')
  await expect(tile(page, 'Talk 0')).toBeVisible()
  await expect(tile(page, 'Fair')).toBeVisible()
})

test('while coming events give way to past ones neither of them shows', async ({ page, gateway }) => {
  await page.goto('/events')
  await expect(tile(page, YOGA).first()).toContainText('Rooftop garden • From: 12:00 PM to: 12:45 PM')
  // Set only once the first list is there, so that it holds up the past events alone. The skeleton
  // and the two absences below have to be seen within these 1.5 seconds.
  await gateway.addFault({ call: LIST, delay: 1500 })
  await page.getByRole('button', { name: 'Past events' }).click()
  await expect(page.getByTestId('event-list-skeleton')).toBeVisible()
  await expect(tile(page, YOGA)).toHaveCount(0)
  // An answer that is still on its way must not be taken for an empty one.
  await expect(page.getByText('Your selection did not return any result.')).toBeHidden()
  await expect(tile(page, 'Talk: how our buildings save water')).toBeVisible()
})

test('users mark events with a star, and see the marked ones alone', async ({ page, gateway }) => {
  await page.goto('/events')
  await expect(star(page, 'Blood donation')).toHaveAttribute('aria-pressed', 'false')
  await star(page, 'Blood donation').click()
  await expect(star(page, 'Blood donation')).toHaveAttribute('aria-pressed', 'true')
  // The star sits inside the tile, and pressing it must not open the event.
  await expect(page).toHaveURL('/events')
  await page.getByRole('button', { name: 'My preferred' }).click()
  await expect(tile(page, 'Bicycle repair day')).toHaveCount(0)
  await expect(tile(page, 'Blood donation')).toBeVisible()
  // Nothing in this test marks this event, so it has to come from the gateway already marked.
  await expect(tile(page, YOGA).first()).toBeVisible()

  // The star changes before the server answers. The delay keeps that state long enough to be seen
  // as 'false', then the failure has to turn it back to 'true'.
  await gateway.addFault({ call: 'POST /v1/events/*/user-interested', status: 500, delay: 500 })
  await star(page, 'Blood donation').click()
  await expect(star(page, 'Blood donation')).toHaveAttribute('aria-pressed', 'false')
  await expect(star(page, 'Blood donation')).toHaveAttribute('aria-pressed', 'true')
})

test('an event is shared by its link, from where it stands in the list', async ({ page, context }) => {
  // Without these permissions the page could not be relied on to read the clipboard back below.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto('/events')
  await tile(page, YOGA).first().getByRole('button', { name: 'ShareEvent' }).click()
  await page.getByRole('button', { name: 'Copy the link' }).click()
  await expect(page.getByText('Link was copied')).toBeVisible()
  const link = await page.evaluate(() => navigator.clipboard.readText())
  // The link must be absolute to work outside the app; the host is left open, as it depends on
  // where the tests run.
  expect(link).toMatch(/^http.*\/events\/event-2\/details$/)
  await expect(page).toHaveURL('/events')
})

test('events that did not come are asked for again, and come without their pictures', async ({
  page,
  gateway,
}) => {
  // This fault has no `times`, so pictures keep failing after the retry, while the dropped list
  // below fails once only.
  await gateway.addFault({ call: 'GET /v1/images', status: 500 })
  await gateway.addFault({ call: LIST, drop: true, times: 1 })
  await page.goto('/events')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(tile(page, YOGA).first().locator('svg').first()).toBeVisible()
})

test('the home page shows what comes next at the site', async ({ page }) => {
  const widget = page.locator('#events-widget')
  // The wait starts before the navigation; started afterwards, it could miss the answer.
  const answer = page.waitForResponse(/\/v1\/events\?/)
  await page.goto('/home')
  await expect(widget.getByRole('heading')).toHaveText([
    'Events',
    'Breakfast with the site team',
    YOGA,
    'Bicycle repair day',
  ])
  // Not those of `EVENTS`: it may have struck midnight between the start of the gateway and that of this process.
  const { events } = (await (await answer).json()) as { events: typeof EVENTS }
  const [day] = events.find(({ name }) => name === YOGA)!.eventDates!
  // A time without a zone is read as local time, and noon keeps the day from shifting:
  // '2024-03-05' gives 05/03/2024 in whatever zone the tests run.
  const date = new Date(`${day}T12:00`).toLocaleDateString('en-GB')
  await expect(widget.getByRole('group', { name: YOGA })).toContainText(`${date} at 12:00 PM to: 12:45 PM`)

  await widget.getByRole('link', { name: 'See all' }).click()
  await expect(page).toHaveURL('/events')
  await page.goto('/sites')
  // Choosing another site must replace the events in the widget, not add to them.
  await page.getByRole('group', { name: OBSERVATORY.name }).getByRole('button', { name: 'Select' }).click()
  await expect(widget.getByText('Stars over the city')).toBeVisible()
  await expect(widget.getByText('Breakfast with the site team')).toBeHidden()
})

test('without events the home page says so; without an answer it offers to ask again', async ({
  page,
  gateway,
}) => {
  // An answer without the `events` field counts as an empty list, not as a failure.
  await gateway.addFault({ call: LIST, status: 200, body: {}, times: 1 })
  await page.goto('/home')
  const widget = page.locator('#events-widget')
  // Makes sure that this load has used up the one-time answer, so that it can't be left over for
  // the reload.
  await expect.poll(() => gateway.callsOf(LIST)).toHaveLength(1)
  await expect(widget.getByText('No info yet, come back later')).toBeVisible()
  await expect(widget.getByRole('link', { name: 'See all' })).toBeHidden()

  // The reload gets this failure, and Retry then gets the gateway's own answer.
  await gateway.addFault({ call: LIST, status: 503, times: 1 })
  await page.reload()
  await widget.getByRole('button', { name: 'Retry' }).click()
  await expect(widget.getByText(YOGA)).toBeVisible()
})
