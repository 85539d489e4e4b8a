/*
 * Signs in with a helpdesk account in a visit of its own, loads a long table and times typing in
 * its search. The first keystroke is left out of the figure.
 */
import { openFirstPage } from '../openFirstPage.mjs'
import { timeKeystroke } from '../timeKeystroke.mjs'

export const name = 'a keystroke in the helpdesk’s search above 2,000 rows, until it shows'
export const unit = 'ms'
export const limit = 100

const HELPDESK = 'priya.shah@example.com'

/** Loads all rows at once, instead of by scrolling. */
const serveManyRows = page =>
  page.route('**/servicerequestslight/helpdesk/**', route =>
    route.continue({
      url: route
        .request()
        .url()
        .replace(/pageSize=\d+/, 'pageSize=2000'),
    }),
  )

export async function measure(visit) {
  const browser = visit.page.context().browser()
  const { origin } = new URL(visit.page.url())
  const { page } = await openFirstPage(browser, origin, 'home', { email: HELPDESK })
  await serveManyRows(page)
  await page.goto('/light_service_request_helpdesk')
  // Rows are counted from zero, so this is the last of the 2000 and its presence means that the
  // table is complete.
  await page.getByTestId('table-row-1999').waitFor({ state: 'attached' })
  await page.getByRole('button', { name: 'Open the search box' }).click()
  await page.getByRole('searchbox').focus()
  await timeKeystroke(page, '2')
  const duration = await timeKeystroke(page, '0')
  // Closes the whole context, as this visit doesn't share the one passed in.
  await page.context().close()
  return duration
}
