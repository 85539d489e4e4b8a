/*
 * Covers the page of one event: its days and their export to a calendar, reactions and favourites,
 * errors, and content that is incomplete or hostile. Most tests replace the gateway's answer for
 * event-2 with the fair, an event with three separate days, or with a bare one. In a browser,
 * exportDay catches the downloaded calendar file and parses it; on a phone, the recorded call to
 * the native calendar is compared instead. Faults and the recording phone are set up before the
 * page opens, except where a failure has to follow a successful load.
 */
import type { Page } from '@playwright/test'
import ICAL from 'ical.js'
import { readFile } from 'node:fs/promises'
import { EVENTS } from '../../gateway/data/events'
import { OBSERVATORY, RIVERSIDE } from '../../gateway/data/sites'
import { expectNoScriptRan, HOSTILE, HOSTILE_LINK } from '../support/hostileMarkup'
import { Phone } from '../support/phone'
import { expect, test } from '../support/test'

const EVENT = 'GET /v1/events/event-2'
const YOGA = 'Yoga at noon'

const heading = (page: Page) => page.getByRole('heading', { name: YOGA, level: 2 })
/**
 * The label changes once the user has reacted, so the pattern accepts both forms.
 */
const reactionButton = (page: Page) => page.getByRole('button', { name: /React$|reaction. Change reaction$/ })

/**
 * Each day lasts from 14:06 until 01:30 the next morning. The dates in eventDates have gaps, so
 * the days can't be derived from start and end.
 */
const fair = {
  ...EVENTS[0]!,
  id: 'event-2',
  name: 'Fair',
  images: [],
  startDate: '2024-03-09T14:06:00Z',
  endDate: '2024-03-20T01:30:00Z',
  eventDates: ['2024-03-09', '2024-03-10', '2024-03-20'],
}

async function exportDay(page: Page, press: () => Promise<void>) {
  // The wait has to begin before the button is pressed, or a quick download could be missed. It is
  // awaited only after the press.
  const download = page.waitForEvent('download')
  await press()
  const file = await download
  expect(file.suggestedFilename()).toBe('Fair.ics')
  const text = new TextDecoder().decode(await readFile(await file.path()))
  return new ICAL.Event(new ICAL.Component(ICAL.parse(text)).getFirstSubcomponent('vevent')!)
}

// The times of an event count as written, whatever the zone. Converted from UTC, 14:06 on 9 March
// would become 06:06 in Los Angeles and 03:06 on 10 March in Auckland.
for (const timezoneId of ['America/Los_Angeles', 'UTC', 'Pacific/Auckland'])
  test.describe(timezoneId, () => {
    test.use({ timezoneId })

    test('each day of an event goes into the calendar as it is written', async ({ page, gateway }) => {
      // At this moment it is 10 March in all three zones: 01:00 in Los Angeles and 22:00 in
      // Auckland. The coming date is therefore the same.
      await page.clock.setFixedTime('2024-03-10T09:00:00Z')
      await gateway.addFault({ call: EVENT, status: 200, body: fair })
      await page.goto('/events/event-2/details')
      await expect(page.getByText('Sun, 10/03/2024')).toBeVisible()
      await expect(page.getByText('2:06 PM to 1:30 AM')).toBeVisible()

      await page.getByRole('button', { name: 'See all dates' }).click()
      const range = page.getByRole('button', { name: 'From Sat, 09/03/2024 to Wed, 20/03/2024' })
      const next = await exportDay(page, () => page.getByRole('button', { name: 'Coming date' }).click())
      // The end falls on 11 March because 01:30 is earlier than 14:06. Neither value ends in Z, so
      // a calendar shows these hours in any zone.
      expect([next.startDate.toString(), next.endDate.toString()]).toEqual([
        '2024-03-10T14:06:00',
        '2024-03-11T01:30:00',
      ])

      await range.click()
      // 9 March is a day of the event, but already over.
      await expect(page.getByRole('button', { name: 'Saturday, 9 March 2024' })).toBeDisabled()
      await page.getByRole('button', { name: '20 March 2024' }).click()
      const later = await exportDay(page, () => page.getByRole('button', { name: 'Add to calendar' }).click())
      expect(later.startDate.toString()).toBe('2024-03-20T14:06:00')
      expect(later.description).toMatch(/\nSee online: http.*\/events\/event-2\/details$/)

      // Going back returns to the first step of the dialog. Closing it has to put the focus on the
      // button that opened it.
      await page.getByRole('button', { name: 'go back' }).click()
      await expect(range).toBeVisible()
      await page.getByRole('button', { name: 'Close' }).click()
      await expect(page.getByRole('dialog')).toBeHidden()
      await expect(page.getByRole('button', { name: 'See all dates' })).toBeFocused()
    })
  })

test('on a phone its own editor takes the event, with the address of the web site', async ({
  page,
  gateway,
  baseURL,
}) => {
  const phone = new Phone(page)
  // The phone has to be in place before the client starts and looks for the platform it runs on.
  await phone.install()
  await gateway.addFault({ call: EVENT, status: 200, body: fair })
  await page.goto('/events/event-2/details')
  await page.getByRole('button', { name: 'See all dates' }).click()
  // The clock is not set in this test, so all days of the fair are past. The last one, 20 March,
  // is then offered.
  await page.getByRole('button', { name: 'Coming date' }).click()
  // The address in the description has to be that of the web site. The expected times are built
  // without a zone, so they are local times of the test process and match only if the page uses
  // the same zone.
  await expect
    .poll(() => phone.callsOf('CapacitorCalendar.createEventWithPrompt'))
    .toEqual([
      {
        title: 'Fair',
        location: fair.location,
        description: `${fair.description}\nSee online: ${baseURL}/events/event-2/details`,
        startDate: new Date('2024-03-20T14:06').getTime(),
        endDate: new Date('2024-03-21T01:30').getTime(),
      },
    ])
  await expect(page.getByText('Something went wrong')).toBeHidden()
})

test('a double click saves one calendar file', async ({ page, gateway }) => {
  await gateway.addFault({ call: EVENT, status: 200, body: fair })
  await page.goto('/events/event-2/details')
  await page.getByRole('button', { name: 'See all dates' }).click()
  const files: string[] = []
  // The listener stays for the whole test and counts files, where waitForEvent would see just the
  // first.
  page.on('download', file => files.push(file.suggestedFilename()))
  const nextDay = page.getByRole('button', { name: 'Coming date' })
  await nextDay.dblclick()
  await expect.poll(() => files).toHaveLength(1)
  // The poll above is content as soon as one file is there. This pause gives a second one the time
  // to turn up.
  await page.waitForTimeout(600)
  expect(files).toHaveLength(1)
  // The protection against a double click must not block a later, separate click.
  await nextDay.click()
  await expect.poll(() => files).toHaveLength(2)
})

test('a day that can’t go into the calendar says so', async ({ page, gateway }) => {
  // The days are still known, so the button is offered, but without a start there is no time to
  // put into the calendar.
  await gateway.addFault({ call: EVENT, status: 200, body: { ...fair, startDate: null } })
  await page.goto('/events/event-2/details')
  await page.getByRole('button', { name: 'See all dates' }).click()
  await page.getByRole('button', { name: 'Coming date' }).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
})

test('a visitor reacts to an event and marks it, and the list knows', async ({ page }) => {
  await page.goto('/events')
  await page.getByRole('group', { name: YOGA }).first().click()
  await expect(heading(page)).toBeVisible()
  await reactionButton(page).click()
  await page.getByRole('button', { name: 'Love', exact: true }).click()
  await expect(reactionButton(page)).toHaveText('6')
  await expect(reactionButton(page)).toBeFocused()
  await page.getByRole('button', { name: 'Favorite' }).click()
  // The event was a favourite before, so the click removes the mark. The tile in the list must
  // then offer to set it again.
  await expect(page.getByRole('button', { name: 'Favorite' })).toHaveAttribute('aria-pressed', 'false')

  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  const tile = page.getByRole('group', { name: YOGA }).first()
  await expect(tile).toContainText('18')
  await expect(tile.getByRole('button', { name: /Click to make preferred/ })).toBeVisible()
})

test('an event on screen stays there, whatever fails after it', async ({ page, gateway }) => {
  await page.goto('/events/event-2/details')
  await expect(heading(page)).toBeVisible()
  // The delay leaves half a second in which the button already shows the new count. When the
  // refusal arrives, it has to return to Like.
  await gateway.addFault({ call: '* /v1/events/*/reaction', status: 500, delay: 500 })
  await gateway.addFault({ call: EVENT, status: 503 })
  await reactionButton(page).click()
  await page.getByRole('button', { name: 'Love', exact: true }).click()
  await expect(reactionButton(page)).toHaveText('5')
  await expect(reactionButton(page)).toHaveText('Like')
  // The second call is the page asking for the event again after the reaction. It gets a 503, and
  // the event loaded before must stay on screen.
  await expect.poll(() => gateway.callsOf(EVENT)).toHaveLength(2)
  await expect(heading(page)).toBeVisible()
})

// The last row has status 200 and reports its error in the body, so the status alone does not tell
// whether the event came.
for (const [answer, fault, text] of [
  ['400', { status: 400 }, 'Content you are trying to access does not exist.'],
  ['403', { status: 403 }, 'Please try again later'],
  [
    'a reason',
    { status: 200, body: { error: { code: 'CONTRACT_DIFFERENT' } } },
    "isn't authorized for your account",
  ],
] as const)
  test(`an event answered with ${answer} says why it is not there`, async ({ page, gateway }) => {
    await gateway.addFault({ call: EVENT, ...fault })
    await page.goto('/events/event-2/details')
    await expect(page.getByText(text)).toBeVisible()
    await page.getByRole('button', { name: 'Go to home' }).click()
    await expect(page).toHaveURL('/home')
  })

test('an event that did not come is asked for again', async ({ page, gateway }) => {
  // Unlike the 400 above, which counts as final, a 404 leaves the user a Retry button.
  await gateway.addFault({ call: EVENT, status: 404, times: 1 })
  await page.goto('/events/event-2/details')
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(heading(page)).toBeVisible()
})

test('an event says what it has, and no more', async ({ page, gateway }) => {
  // The link has a text but no address, so it must not appear at all.
  const bare = { id: 'event-2', name: 'Bare', eventDates: null, link: { url: '', text: 'Nowhere' } }
  await gateway.addFault({ call: EVENT, status: 200, body: { ...bare, sites: [OBSERVATORY.id] } })
  await page.goto('/events/event-2/details')
  await expect(page.getByRole('heading', { name: 'Bare', level: 2 })).toBeVisible()
  await expect(page.getByText('This Event does not belong to your current site')).toHaveCount(1)
  // The word null would show up if a missing value were joined into a text.
  for (const text of ['See all dates', 'Nowhere', 'External link', 'null'])
    await expect(page.getByText(text)).toBeHidden()

  // The reverse of the link above: an address without a text gets a general label.
  const link = { url: 'https://example.com/', text: null }
  const description = 'First line\nSecond line'
  // The markdown comes without markdownDecoded, so the description is shown in its place. Compare
  // the hostile event below, which sets it.
  const body = { ...bare, link, description, markdown: 'Hidden', sites: [RIVERSIDE.id] }
  await gateway.clearFaults()
  await gateway.addFault({ call: EVENT, status: 200, body })
  await page.reload()
  await expect(page.getByRole('link', { name: 'External link' })).toBeVisible()
  // innerText gives the text as rendered, so it holds the line break only if the page shows one.
  expect(await page.getByText('First line').innerText()).toBe(description)
  await expect(page.getByText('Hidden')).toBeHidden()
  await expect(page.getByText('does not belong to your current site')).toBeHidden()
})

test('markup from the server runs no script, in the list or on the page', async ({ page, gateway }) => {
  const text = `Text ${HOSTILE}`
  // With markdownDecoded set, the page renders the markdown, so its link and markup are really put
  // to the test.
  const hostile = { ...fair, name: text, description: text, location: text, markdownDecoded: true }
  const link = { url: HOSTILE_LINK, text: HOSTILE }
  const body = { ...hostile, markdown: `Markdown [link](${HOSTILE_LINK})${HOSTILE}`, link }
  await gateway.addFault({ call: EVENT, status: 200, body })
  await gateway.addFault({ call: 'GET /v1/events', status: 200, body: { events: [hostile] } })
  for (const [path, shown] of [
    ['/events', 'Text'],
    ['/events/event-2/details', 'Markdown link'],
  ] as const) {
    await page.goto(path)
    // A script could run only once the content is rendered, so its text has to be visible before
    // the check.
    await expect(page.getByText(shown).first()).toBeVisible()
    await expectNoScriptRan(page)
  }
})
