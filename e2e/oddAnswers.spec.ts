/*
 * Feeds the client answers that arrive with status 200 but hold nulls, gaps or something other
 * than the data expected, and checks that the page can still be used. All tests but one replace
 * the answer with addFault; the one about language lets the real user context through and changes
 * a single field. What matters in each case is that the odd part costs the user no more than
 * itself: the other sites, places or form fields stay available.
 */
import { OBSERVATORY } from '../gateway/data/sites'
import { RequestForm } from './support/requestForm'
import { expect, test } from './support/test'

const DOCUMENTS = '/v1/legaldocuments'

// The type argument makes body unknown, which lets answers of unlike shape share one table. The
// key of an entry becomes the start of the test's title.
for (const [oddity, { call, body }] of Object.entries<{ call: string; body: unknown }>({
  'a theme without colours': { call: 'GET /v1/user/theme', body: { id: '1', name: 'Plain', settings: null } },
  'no list of legal documents': { call: `GET ${DOCUMENTS}`, body: { documents: null } },
  'an acknowledgement without a type': {
    call: `GET ${DOCUMENTS}/acknowledgements`,
    body: { acknowledgements: [{ documentId: '1', acknowledgedOn: '2026-01-01' }] },
  },
  'no list of services': { call: 'GET /v1/sites/*/available-services', body: { availableServices: null } },
}))
  test(`${oddity} keeps nobody from their account, now or at the next visit`, async ({ page, gateway }) => {
    await gateway.addFault({ call, status: 200, body })
    // Either heading will do, so the test does not depend on which of the two pages the user
    // meets.
    const heading = page.getByRole('heading', { name: /Account|Privacy Policy/ })
    await page.goto('/account')
    await expect(heading).toBeVisible()
    // The second load starts with whatever the first one left in the browser, so an odd answer
    // that was kept there must do no harm either.
    await page.reload()
    await expect(heading).toBeVisible()
  })

test('a language that nobody knows leaves the client in English', async ({ page }) => {
  const searches: string[] = []
  // Set before the first page opens, so that no request is missed. A HEAD request would mean that
  // the client had taken the failed language for a file that is gone.
  page.on('request', request => {
    if (request.method() === 'HEAD') searches.push(request.url())
  })
  // The real answer is fetched and passed on with one field exchanged, so the rest of the user
  // stays as it was. "no tag!" has a space and an exclamation mark, which no language tag may
  // have, and the Intl functions throw a RangeError on such a tag.
  await page.route('**/user/context?*', async route => {
    const response = await route.fetch()
    const user = (await response.json()) as object
    await route.fulfill({
      response,
      json: { ...user, preferredLanguage: { id: '1', languageCode: 'no tag!' } },
    })
  })
  await page.goto('/home')
  // The greeting follows the time of day, so any of the three is accepted.
  await expect(page.getByText(/^Good (morning|afternoon|evening)/)).toBeVisible()
  await page.goto('/account')
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()
  // The client reloads the page for files that an update has removed, and looks for them first.
  expect(searches).toEqual([])
})

test('an empty entry among the sites leaves the others to choose from', async ({ page, gateway }) => {
  const site = { id: '1', name: 'Old Brewery', locationtype: 'Site', address: null, images: null }
  // The list holds a null and the same site twice. Exactly one tile may come of it: the null is
  // passed over, and the two entries with id 1 count as one.
  const body = { sites: [null, site, site] }
  await gateway.addFault({ call: 'GET /v1/sites/user-available', status: 200, body })
  await page.goto('/sites')
  await expect(page.getByRole('group', { name: 'Old Brewery' })).toHaveCount(1)
})

test('a user whose country has no name can still choose a site', async ({ page, gateway }) => {
  const geolocations = [{ code: 'FR', name: null, regionCode: 'EU' }]
  await gateway.addFault({
    call: 'GET /v1/geolocation',
    status: 200,
    body: { geolocationCode: 'FR', geolocations },
  })
  await page.goto('/sites')
  await expect(page.getByRole('group', { name: OBSERVATORY.name })).toBeVisible()
})

test('a place without a name leaves the others to choose from', async ({ page, gateway }) => {
  const place = { level: { name: 'Building', level: 1, id: null }, parent: null, hasChild: false }
  // The nameless place comes first, so the client has to get past it before it reaches the one
  // that the test chooses.
  const body = [
    { ...place, id: '1', name: null, title: null, searchableTitle: null },
    { ...place, id: '2', name: 'Forge', title: 'Forge', searchableTitle: 'Forge' },
  ]
  await gateway.addFault({ call: 'GET /v1/servicerequests/locations', status: 200, body })
  const form = new RequestForm(page)
  await form.open()
  await form.choose('Forge')
  await expect(form.title).toBeVisible()
})

test('a request of which little is known opens, and takes a comment', async ({ page, gateway }) => {
  // The heading has to come from title, as displayTitle is null, and null messages read as no
  // updates.
  const serviceRequest = { id: '1', title: 'The tap drips', displayTitle: null, messages: null, site: null }
  await gateway.addFault({ call: 'GET /v1/servicerequests/1', status: 200, body: { serviceRequest } })
  await page.goto('/service_request/1/details')
  await expect(page.getByRole('heading', { name: 'The tap drips' }).first()).toBeVisible()
  await expect(page.getByText('There are no updates for this request')).toBeVisible()
})

test('a maintenance page in place of an answer sends nobody away believing that all went well', async ({
  page,
  gateway,
}) => {
  // The status says success and only the body shows that nothing was done, so a client that went
  // by the status alone would thank the user for a request that was not taken.
  const maintenance = { status: 200, body: '<!doctype html><h1>We are back soon</h1>' }
  await gateway.addFault({ call: 'POST /v1/servicerequests', ...maintenance, times: 1 })
  const form = new RequestForm(page)
  await form.fillIn('Café du quai', { title: 'The tap drips', description: 'Since Monday' })
  await form.submit.click()
  // Retry leads back to the choice of a place, which has to be made once more, while the title
  // typed earlier is still in the form. The fault is used up by then, so the second submission
  // goes through.
  await page.getByRole('button', { name: 'Retry' }).click()
  await form.choose('Café du quai')
  await expect(form.title).toHaveValue('The tap drips')
  await form.next.click()
  await form.submit.click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()

  await gateway.addFault({ call: 'GET /v1/sites/*', ...maintenance })
  await page.goto('/sites')
  await expect(page.getByText('Something went wrong, data not loaded').first()).toBeVisible()
})
