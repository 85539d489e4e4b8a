/*
 * Tests the page of a site's services and the outside pages that it opens, in a frame or in a
 * window. Before each test the gateway is given a fixed list of services, and addresses under
 * example.com are answered locally. The tests then follow the services from the list, or open
 * links to external content directly, and check titles, frame addresses and token calls.
 */
import { expect, test } from '../support/test'

const SERVICES = 'GET /v1/sites/*/available-services'
const LUNCH = 'https://lunch.example.com/today?floor=2'
const AWAY = 'https://away.example.com/'

/**
 * The title serves as id and label, and also forms the icon's id: Contacts with index 3 gets
 * icon-C3.
 */
const service = (name: string, title: string, orderIndex: number, options: Record<string, string> = {}) => ({
  id: title,
  name,
  setupOptions: Object.entries(options).map(([code, value]) => ({ name: code, code, value })),
  navigation: { isEnabled: true, orderIndex, name: title, imageId: `icon-${title.charAt(0)}${orderIndex}` },
})

/**
 * Deliberately out of order. Events, Account and Unknown are not among the titles expected below,
 * which leaves four, sorted by their index.
 */
const availableServices = [
  service('Contact', 'Contacts', 3),
  service('ContentPage', 'Gym', 1),
  service('Event', 'Events', 2, { navItemHidden: 'true' }),
  service('ExternalWebsite', 'Lunch & more', 4, { emmbededURL: LUNCH, embeddedVendorCode: 'chef' }),
  service('ExternalWebsite', 'Away', 5, { externalUrl: AWAY }),
  service('MyAccount', 'Account', 0),
  service('NeverHeardOf', 'Unknown', 0),
]

test.beforeEach(async ({ page, gateway, context }) => {
  await gateway.addFault({ call: SERVICES, status: 200, body: { availableServices } })
  // The two dots stand for the slashes. The route is set on the context, not the page, so that it
  // also covers windows that the page opens.
  await context.route(/^https:..\w+\.example\.com/, route =>
    route.fulfill({ contentType: 'text/html', body: 'Outside' }),
  )
  await page.goto('/services')
})

test('the site’s services stand in its order, their icons come together', async ({ page, gateway }) => {
  const titles = page.getByRole('listitem').getByRole('heading')
  await expect(titles).toHaveText(['Gym', 'Contacts', 'Lunch & more', 'Away'])
  const icons = ['icon-G1', 'icon-C3', 'icon-L4', 'icon-A5']
  // Requests for other images are left out. What remains must be a single request that carries all
  // four ids in the order of the list.
  const getIconRequests = async () =>
    (await gateway.callsOf('GET /v1/images'))
      .map(({ query }) => query.id ?? [])
      .filter(ids => ids.some(id => id.startsWith('icon-')))
  await expect.poll(getIconRequests).toEqual([icons])

  // The start counts like that of an array slice: 2 skips the first two, -1 keeps the last one,
  // and x, which is no number, leaves all four.
  for (const [start, shown] of Object.entries({ '2': ['Lunch & more', 'Away'], '-1': ['Away'], x: 4 })) {
    await page.goto(`/services?start=${start}`)
    if (typeof shown === 'number') await expect(titles).toHaveCount(shown)
    else await expect(titles).toHaveText(shown)
  }
})

test('an outside page opens inside the app and knows the user by the site’s vendor only', async ({
  page,
  gateway,
}) => {
  await page.getByRole('group', { name: 'Lunch & more' }).click()
  await expect(page).toHaveTitle(/^Lunch & more/)
  const frame = page.locator('iframe')
  // The address already has a query, so the token is joined to it with an ampersand and the floor
  // is kept.
  await expect(frame).toHaveAttribute('src', /today\?floor=2&jwt=vendor-chef-/)
  const [sent] = await gateway.callsOf('POST /v1/vendor/chef/token')
  expect(JSON.parse(sent!.body)).toMatchObject({ firstName: 'Emma', lastName: 'L' })

  // A vendor code in the link is not enough to get a token: the frame's address stays bare and the
  // number of token calls stays at one.
  await page.goto(`/externalContent?url=${btoa(AWAY)}&code=chef`)
  await expect(frame).toHaveAttribute('src', AWAY)
  expect(await gateway.callsOf('POST /v1/vendor/*/token')).toHaveLength(1)
})

test('an outside address opens in a window of its own', async ({ page }) => {
  const opened = page.waitForEvent('popup')
  await page.getByRole('group', { name: 'Away' }).click()
  await expect(await opened).toHaveURL(AWAY)
})

test('a page that the site doesn’t name goes by its own host, and can’t lead the tab away', async ({
  page,
  context,
}) => {
  const login = 'https://login.example.com/'
  // Playwright asks the route added last first, so this page wins over the general answer for
  // example.com.
  await context.route(login, route =>
    route.fulfill({
      contentType: 'text/html',
      body: `<a target="_top" href="${AWAY}">Sign in</a><input type="checkbox">`,
    }),
  )
  const link = `/externalContent?url=${btoa(login)}&title=Kestra`
  await page.goto(link)
  await expect(page).toHaveTitle(/^login\.example\.com/)
  const frame = page.frameLocator('iframe')
  // The link aims at the whole tab. The checkbox can be ticked afterwards only if the frame still
  // holds its page.
  await frame.getByRole('link').click()
  await frame.getByRole('checkbox').check()
  await expect(page).toHaveURL(link)

  // The same link shows no frame once the browser's local storage is empty.
  await page.evaluate(() => localStorage.clear())
  await page.goto(link)
  await expect(page.getByText('External content not available')).toBeVisible()
  await expect(page.locator('iframe')).toHaveCount(0)
})

// Links carry their address in base64. A plain address does not decode, and the last one decodes
// to a script instead of a web page.
for (const url of ['', 'https://example.com', btoa('javascript:alert(1)')])
  test(`a link to "${url}" shows no outside page`, async ({ page }) => {
    await page.goto(`/externalContent?url=${encodeURIComponent(url)}`)
    await page.getByRole('button', { name: 'Go to home' }).click()
    await expect(page).toHaveURL('/home')
  })
