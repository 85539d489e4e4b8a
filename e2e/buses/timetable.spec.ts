/*
 * Drives the bus search from the choice of stops to the list of buses, and compares what the page
 * shows with the queries the gateway received. A fixed clock and time zone make both predictable.
 * The later tests make single calls fail and follow the page through its Retry button, or open an
 * unknown address.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/test'

const SCHEDULES = 'GET /v1/journeyplanner/schedules'

// Singapore is eight hours ahead of UTC all year, so a time sent without its offset would show up
// in the queries.
test.use({ timezoneId: 'Asia/Singapore' })

async function choose(page: Page, field: 'From' | 'To', stop: string) {
  await page.getByRole('combobox', { name: field }).fill(stop)
  await page.getByRole('option', { name: stop }).click()
}

test('a user finds the next buses between two stops, and those that arrive in time on another day', async ({
  page,
  gateway,
}) => {
  await page.clock.setFixedTime('2026-02-28T10:00:00Z')
  await page.goto('/buses')
  await expect(page.getByText('Complete the form to see the hours')).toBeVisible()
  // The page stays open until the next morning.
  await page.clock.setFixedTime('2026-02-28T22:05:37Z')
  // 22:05:37 UTC on 28 February is 06:05:37 on 1 March in Singapore, which explains both the date
  // and the 06:05 below.
  await choose(page, 'From', 'Gare centrale')
  await choose(page, 'To', 'Écluse')
  await expect(page.getByRole('listitem').first()).toContainText(
    /Departure : 06:05.*Arrivals : 01\/03\/2026 - 06:29.*Line 3.*24 minutes/,
  )

  await page.getByRole('button', { name: 'Arrive at', exact: true }).click()
  await page.getByRole('button', { name: '01/03/2026' }).click()
  await page.getByRole('dialog').getByText('31', { exact: true }).first().click()
  await expect(page.getByRole('button', { name: '31/03/2026' })).toBeVisible()
  await expect(page.getByText('Express 9')).toBeVisible()
  const asked = (await gateway.callsOf(SCHEDULES)).map(({ query }) => query)
  const stops = { originStopId: ['stop-gare'], destinationStopId: ['stop-ecluse'] }
  // One query for each change of the form. Switching to arrival keeps the moment, 06:05:37, while
  // picking a day keeps hour and minute but sets the seconds to zero.
  expect(asked).toMatchObject([
    { ...stops, departureFrom: ['2026-03-01T06:05:37+08:00'] },
    { ...stops, arrivalUntil: ['2026-03-01T06:05:37+08:00'] },
    { ...stops, arrivalUntil: ['2026-03-31T06:05:00+08:00'] },
  ])
  // toMatchObject ignores extra properties, so the absence of the departure needs its own check.
  expect(asked[1]).not.toHaveProperty('departureFrom')

  // A new origin makes the form incomplete again, so the destination has to be chosen once more.
  await choose(page, 'From', 'Dépôt des trams')
  await expect(page.getByText('Complete the form to see the hours')).toBeVisible()
  await choose(page, 'To', 'Écluse')
  await expect(page.getByText('Sorry, there are no buses available at this time.')).toBeVisible()
})

test('stops and buses that did not load are asked for again', async ({ page, gateway }) => {
  const notLoaded = page.getByText('Something went wrong, data not loaded')
  const retry = page.getByRole('button', { name: 'Retry' })
  // Each fault is used up by one call, so the first Retry brings the stops and the second one the
  // buses.
  await gateway.addFault({ call: 'GET /v1/journeyplanner/stops', drop: true, times: 1 })
  await gateway.addFault({ call: SCHEDULES, status: 500, times: 1 })
  await page.goto('/buses')
  await expect(notLoaded).toBeVisible()
  await retry.click()
  await choose(page, 'From', 'Gare centrale')
  await choose(page, 'To', 'Écluse')
  await expect(notLoaded).toBeVisible()
  await retry.click()
  await expect(page.getByText('Express 9')).toBeVisible()
})

test('an address below the timetable that has no page leads home', async ({ page }) => {
  await page.goto('/buses/x')
  await expect(page).toHaveURL('/home')
})
