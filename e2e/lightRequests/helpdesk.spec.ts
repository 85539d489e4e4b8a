/*
 * Checks the helpdesk's table of requests: loading by scrolling, opening rows, filters kept in the
 * address, export, refresh and the refusal of users without the role. What the user sees is
 * compared with the calls the gateway has recorded, whose query values are lists of strings. The
 * tutorial is skipped before each test, as it would otherwise cover the table.
 */
import { readFile } from 'node:fs/promises'
import { MILL_YARD } from '../../gateway/data/sites'
import { skipTutorial } from '../support/skipTutorial'
import { expect, test } from '../support/test'

const HELPDESK = '/light_service_request_helpdesk'
/**
 * The star stands for the id of the site. With '/export' added, the same pattern names the call
 * for the file.
 */
const LIST = 'GET /v1/servicerequestslight/helpdesk/*'

const failure = 'Something went wrong, data not loaded'

// Kolkata is 5 hours 30 minutes ahead of UTC, so a day or an offset taken from the wrong zone can
// show in the queries.
test.use({ signedInAs: 'helpdesk', viewport: { width: 1280, height: 800 }, timezoneId: 'Asia/Kolkata' })

test.beforeEach(({ page }) => skipTutorial(page))

test('pages follow while the user scrolls, and a failed one leaves the others', async ({ page, gateway }) => {
  await page.goto(HELPDESK)
  const rows = page.getByRole('row')
  // The first page has to be there before the fault is added, or the fault would hit that page and
  // not a later one.
  await expect(rows.nth(10)).toBeVisible()
  await gateway.addFault({ call: LIST, status: 500, times: 1 })
  // New rows push the trigger out of view again, so the scrolling is repeated until the failing
  // page is reached. The short timeout keeps each round brief.
  await expect(async () => {
    await page.getByTestId('load-more-trigger').evaluate(end => end.scrollIntoView())
    await expect(page.getByText(failure)).toBeVisible({ timeout: 500 })
  }).toPass()
  const shown = await rows.allTextContents()
  const asked = await gateway.callsOf(LIST)

  await page.getByRole('button', { name: 'Retry' }).click()
  // Indexes begin at 0: with 21 rows shown before, nth(21) is the 22nd and so the first new one.
  await expect(rows.nth(shown.length)).toBeVisible()
  expect((await rows.allTextContents()).slice(0, shown.length)).toEqual(shown)

  const row = rows.nth(shown.length)
  await row.click()
  await expect(page).toHaveURL(/details$/)
  await page.goBack()
  // Coming back must restore both the loaded pages and the scroll position, as this row lies
  // beyond the pages loaded before the failure.
  await expect(row).toBeInViewport()

  const pageNumbers = asked.map(({ query }) => query.pageNumber)
  // Pages are asked for as 1, 2, 3 and so on, without a gap or a repeat. The calls were read
  // before Retry, which asks for the failed page again.
  expect(pageNumbers).toEqual(asked.map((_, index) => [String(index + 1)]))
  expect(Object.keys(asked[0]!.query)).toEqual(['pageNumber', 'pageSize', 'subscription-key'])
})

test('a row opens in another tab and leaves this one alone', async ({ page, context }) => {
  await page.goto(HELPDESK)
  const row = page.getByRole('row').nth(1)
  for (const press of [
    () => row.getByRole('link').click({ button: 'middle' }),
    () =>
      row
        .getByRole('gridcell')
        .last()
        .click({ modifiers: ['ControlOrMeta'] }),
  ]) {
    // Waiting begins before the press, since the new tab could otherwise open before anyone
    // listens.
    const opening = context.waitForEvent('page')
    await press()
    const tab = await opening
    await expect(tab).toHaveURL(/details$/)
    await tab.close()
  }
  await expect(page).toHaveURL(HELPDESK)
})

test('search and days stand in the address, apply to the file too, and can be gone back through', async ({
  page,
  gateway,
}) => {
  await page.goto(HELPDESK)
  await page.getByRole('searchbox').fill(' taxi ')
  // The address keeps the blanks as typed, written as plus signs, while the gateway is sent 'taxi'
  // without them.
  await expect(page).toHaveURL(/searchTerm=\+taxi\+$/)
  await expect(page.getByText('A taxi for six guests').first()).toBeVisible()
  await page.getByRole('button', { name: /All dates/ }).click()
  await page.getByRole('button', { name: 'Today', exact: true }).click()
  await expect(page.getByText('Your selection did not return any result.')).toBeVisible()

  // The Swedish format writes a date as YYYY-MM-DD, which fits straight into the times below. The
  // zone is named because the test itself may run in another one.
  const today = new Intl.DateTimeFormat('sv', { timeZone: 'Asia/Kolkata' }).format()
  const filters = {
    searchTerm: ['taxi'],
    startDate: [`${today}T00:00:00.000Z`],
    endDate: [`${today}T23:59:59.999Z`],
  }
  // The last call counts, as typing and choosing a day each load the list anew. New filters start
  // again from page 1.
  expect((await gateway.callsOf(LIST)).at(-1)!.query).toMatchObject({ ...filters, pageNumber: ['1'] })
  await page.getByRole('button', { name: 'export' }).click()
  await expect.poll(() => gateway.callsOf(`${LIST}/export`)).toHaveLength(1)
  const [exported] = await gateway.callsOf(`${LIST}/export`)
  // Minutes to add to local time to get UTC: 5 × 60 + 30 = 330 ahead gives -330. The file takes
  // the same filters as the list.
  expect(exported!.query).toMatchObject({ ...filters, format: ['csv'], timeZoneOffsetMinutes: ['-330'] })

  // Each filter is a step in the history: the first step back drops the day and keeps the search,
  // the second drops the search.
  await page.goBack()
  await expect(page.getByText('A taxi for six guests').first()).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Coffee on the carpet')).toBeVisible()
  await expect(page.getByRole('searchbox')).toHaveValue('')
})

test('the export is saved, or its failure told', async ({ page, gateway }) => {
  await gateway.addFault({ call: `${LIST}/export`, status: 500, times: 1 })
  await page.goto(HELPDESK)
  await page.getByRole('button', { name: 'export' }).click()
  await expect(page.getByText('An error has occurred, please try again.')).toBeVisible()

  const download = page.waitForEvent('download')
  await page.getByRole('button', { name: 'export' }).click()
  const file = await download
  expect(file.suggestedFilename()).toBe('ServiceRequestsExport.csv')
  // The file starts with a byte order mark, by which spreadsheets recognise UTF-8, and its lines
  // end in CR LF.
  expect(await readFile(await file.path(), 'utf8')).toMatch(/^\uFEFFNumber,.*\r\n"SRL-265324655","Coffee/)
})

test('a refresh begins anew, and keeps the rows when it fails', async ({ page, gateway }) => {
  await page.goto(HELPDESK)
  const coffee = page.getByText('Coffee on the carpet')
  await coffee.waitFor()
  // After any other call that is under way, the list would load once more, which succeeds.
  await page.waitForLoadState('networkidle')
  await gateway.addFault({ call: LIST, status: 500, times: 1 })
  await page.getByRole('button', { name: 'Refresh list' }).click()
  await expect(page.getByText(failure)).toBeVisible()
  await expect(coffee).toBeVisible()
  await page.getByRole('button', { name: 'Refresh list' }).click()
  await expect(page.getByText(failure)).toBeHidden()
  await expect(coffee).toBeVisible()
  const firstPages = (await gateway.callsOf(LIST)).filter(({ query }) => query.pageNumber?.[0] === '1')
  // One for the visit, one for the refresh that failed and one for the refresh that succeeded.
  expect(firstPages).toHaveLength(3)

  await coffee.click()
  await expect(page).toHaveURL(/light_service_request\/.+\/details$/)
  await expect(page.getByText('About as large as a hand')).toBeVisible()
})

test.describe('without the role', () => {
  test.use({ signedInAs: 'singleSignOn' })

  test('nobody sees the requests of others', async ({ page, gateway }) => {
    await page.goto(HELPDESK)
    await expect(page.getByRole('heading', { name: 'Forbidden' })).toBeVisible()
    await expect(page.getByText('Insufficient user permissions')).toBeVisible()
    // Exactly one call, for the user's site: the refusal isn't followed by another attempt.
    expect((await gateway.callsOf(LIST)).map(({ path }) => path.split('/').at(-1))).toEqual([MILL_YARD.id])
  })
})
