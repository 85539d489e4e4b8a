/*
 * Checks the list of facilities and the page of each: search, opening hours, contacts, the way to
 * the shop, and what remains when answers or pictures fail. A click on a title from `titles` leads
 * from the list to the details, where `rows` reads a card by its heading. Most tests use the
 * gateway's own data; the others set a fault before the request it should hit.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/test'

const LIST = 'GET /v1/facilities'
const PICTURES = 'GET /v1/images'

const titles = (page: Page) => page.getByRole('main').getByRole('heading', { level: 2 })
const tile = (page: Page, title: string) => page.getByRole('group', { name: title })
/**
 * Searches the whole page, so it is for the details only. In the list several tiles may have such
 * a button, and a click needs a single match: go through `tile` there.
 */
const offering = (page: Page) => page.getByRole('button', { name: 'See the offering' })
const rows = (page: Page, card: string) =>
  page
    .getByTestId('card')
    .filter({ has: page.getByRole('heading', { name: card }) })
    .getByRole('listitem')

test('a user finds a facility and reads when it is open and how to reach it', async ({ page }) => {
  await page.goto('/facilities')
  await expect(titles(page)).toHaveCount(15)
  // Part of a word, in capitals and before the word that it follows in the title, still has to
  // find 'The Orangery'.
  await page.getByRole('searchbox', { name: 'Search' }).fill('ORANG the')
  await expect(titles(page)).toHaveText(['The Orangery'])

  // Clicking works without a filter only because the search has left one title; a locator with
  // several matches would throw.
  await titles(page).click()
  await expect(page).toHaveTitle(/^The Orangery - /)
  await expect(page.getByText('Ask the team about allergens.')).toBeVisible()
  await expect(rows(page, 'Opening hours')).toHaveText([
    'Everyday 07:30-10:00',
    'Monday, Tuesday, Wednesday, Thursday, Friday 11:30-14:30',
  ])
  const contacts = rows(page, 'Contact us').getByRole('link')
  await expect(contacts.nth(0)).toHaveAttribute('href', 'mailto:orangery@example.com')
  await expect(contacts.nth(1)).toHaveAttribute('href', 'tel:+33 4 72 55 01 20')

  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(page).toHaveURL('/facilities')
})

test('a facility leads to what it offers, from the list and from its page', async ({ page }) => {
  await page.goto('/facilities')
  await tile(page, 'The Orangery').getByRole('button', { name: 'see the offering' }).click()
  await expect(page).toHaveURL('/shop')
  await page.goBack()
  await titles(page).filter({ hasText: 'The Orangery' }).click()
  await offering(page).click()
  await expect(page).toHaveURL('/shop')
  // Back from the shop leads to where the user came from, which this time is the facility's page
  // and not the list.
  await page.goBack()
  await expect(page).toHaveURL(/\/details$/)
})

test('a facility without an offering has no button for it; one of an unknown kind has it on its page', async ({
  page,
}) => {
  await page.goto('/facilities')
  const open = (title: string) => titles(page).filter({ hasText: title }).click()
  // The step up to the heading's parent is needed because a button would stand beside the title,
  // not inside it.
  for (const title of ['Parcel Lockers', 'Bicycle Workshop'])
    await expect(titles(page).filter({ hasText: title }).locator('..').getByRole('button')).toHaveCount(0)

  await open('Parcel Lockers')
  // Waits for the details to arrive; before that the button would be missing for any facility.
  await expect(page.getByText('parcels@example.com')).toBeVisible()
  await expect(offering(page)).toHaveCount(0)
  await page.goBack()
  await open('Bicycle Workshop')
  await expect(offering(page)).toBeVisible()
})

// A delay of 100 seconds outlasts Playwright's default test timeout of 30, so those pictures don't
// arrive while the test runs.
for (const [outage, fault] of Object.entries({
  fail: { status: 500 },
  'never come': { delay: 100_000 },
}))
  test(`facilities are there when their pictures ${outage}`, async ({ page, gateway }) => {
    await gateway.addFault({ call: PICTURES, ...fault })
    await page.goto('/facilities')
    await titles(page).filter({ hasText: 'The Orangery' }).click()
    await expect(rows(page, 'Opening hours')).toHaveCount(2)
  })

test('the pictures of the whole list come at once', async ({ page, gateway }) => {
  await page.goto('/facilities')
  await expect(page.getByAltText('The Orangery')).toBeVisible()
  await expect(page.getByAltText('Gift Shop')).toHaveAttribute('src', /^data:image\/svg/)
  // Both pictures are there by now, so the requests have been made. Those for a single picture are
  // left out, and just one for several may remain.
  const asked = (await gateway.callsOf(PICTURES)).filter(({ query }) => query.id!.length > 1)
  expect(asked).toHaveLength(1)
})

test('what did not come can be asked for again', async ({ page, gateway }) => {
  // Fails a single request, so that pressing Retry reaches the gateway's real answer.
  const failOnce = (call: string) => gateway.addFault({ call, drop: true, times: 1 })
  const retry = page.getByRole('button', { name: 'Retry' })
  await failOnce(LIST)
  await page.goto('/facilities')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await retry.click()

  // The details have a request of their own, which must be set to fail before the click that sends
  // it.
  await failOnce('GET /v1/facilities/*')
  await titles(page).filter({ hasText: 'The Orangery' }).click()
  await retry.click()
  await expect(rows(page, 'Opening hours')).toHaveCount(2)
})

test('a facility that is gone says so', async ({ page }) => {
  await page.goto('/facilities/closed-last-year/details')
  await expect(page.getByText('Content you are trying to access does not exist.')).toBeVisible()
  // A missing facility is told apart from a failed load, which would offer a retry.
  await expect(page.getByRole('button', { name: 'Retry' })).toBeHidden()
})

test('a site without facilities says so', async ({ page, gateway }) => {
  // `null` in place of a list has to be taken as no facilities. The address below leads to no page
  // of its own and must still end at the list.
  await gateway.addFault({ call: LIST, status: 200, body: { facilities: null } })
  await page.goto('/facilities/no/such/page')
  await expect(page.getByText('Your selection did not return any result.')).toBeVisible()
})
