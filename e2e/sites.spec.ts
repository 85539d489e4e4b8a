/*
 * Checks how a user gets to another site: from the list, its details, a typed or scanned code, a
 * shared link or another tab. A switch is a chain of calls, first the switch itself, then a new
 * token or the user's context, and the site's services. Faults on single links of that chain show
 * what the client does when one is late, lost or refused. The tests tell the current site by the
 * navigation, which names it and lists its services. Faults meant for a switch are mostly added
 * after the list has loaded, so that the start of the page does not meet them.
 */
import type { Page, Route } from '@playwright/test'
import { PEOPLE } from '../gateway/data/accounts'
import { MILL_YARD, OBSERVATORY, RIVERSIDE, SITES } from '../gateway/data/sites'
import { showCode } from './support/camera'
import { holdCall } from './support/holdCall'
import { LoginPage } from './support/loginPage'
import { skipTutorial } from './support/skipTutorial'
import { expect, test } from './support/test'

const SWITCH = 'POST /v1/sites/switch/*'
const LIST = 'GET /v1/sites/user-available'

/**
 * A text name matches as a part and without regard to case, so one name can fit several tiles. A
 * site can also be listed more than once, for instance under "Recently visited", hence the first()
 * and last() in some tests.
 */
const siteTile = (page: Page, { name }: { name: string }) => page.getByRole('group', { name })
const heading = (page: Page, name: string) => page.getByRole('heading', { name })

/**
 * Leaves the dialog open and returns it, because the callers go on to read its message or change
 * the code in it. It doesn't wait for the answer to the code.
 */
async function typeCode(page: Page, code: string) {
  await page.getByRole('button', { name: 'Select site with code' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('textbox', { name: 'Enter site code' }).fill(code)
  await dialog.getByRole('button', { name: 'Validate' }).click()
  return dialog
}

test('a chosen site changes the whole client and is remembered as the last one', async ({ page }) => {
  await page.goto('/sites')
  await expect(heading(page, 'Sites in your country')).toBeVisible()
  await page.getByRole('searchbox', { name: 'Search' }).fill('mill yard')
  await expect(heading(page, 'Search results')).toBeVisible()
  await siteTile(page, MILL_YARD).getByRole('button', { name: 'Select' }).click()

  await expect(page).toHaveURL('/home')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Building guide' })).toBeVisible()
  // The site before had "Buses" and the new one has "Building guide". Checking both proves that
  // the services were replaced, not added to. The visible link comes first, because a hidden check
  // also passes while the menu is still empty.
  await expect(page.getByRole('link', { name: 'Buses' })).toBeHidden()
  await page.getByRole('link', { name: MILL_YARD.name }).click()
  await expect(heading(page, 'Recently visited')).toBeVisible()
  // The site that was left must now be among the recent ones.
  await expect(siteTile(page, RIVERSIDE).first()).toBeVisible()
})

test('a switch in another tab brings the new site’s services to this one, too', async ({ page, context }) => {
  await page.goto('/events')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Buses' })).toBeVisible()
  const otherTab = await context.newPage()
  await otherTab.goto('/sites')
  await siteTile(otherTab, MILL_YARD).getByRole('button', { name: 'Select' }).click()
  await expect(otherTab).toHaveURL('/home')

  // Moves by a link inside the client. A new load would fetch everything afresh and prove nothing
  // about what this tab learned from the other.
  await page.getByRole('link', { name: 'Home' }).click()
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Building guide' })).toBeVisible()
  await expect(page.getByRole('link', { name: 'Buses' })).toBeHidden()
})

test('a switch without an answer counts if the server has the new site, and else says so and can be repeated', async ({
  page,
  gateway,
}) => {
  // Playwright refuses to click when a locator fits several elements, so last() settles on one
  // tile should the site be listed twice.
  const choose = (site: { name: string }) =>
    siteTile(page, site).last().getByRole('button', { name: 'Select' }).click()
  // The gateway sits on the first switch for 90 seconds, so the message has to come without its
  // answer. One use leaves the second attempt to the route below.
  await gateway.addFault({ call: SWITCH, delay: 90_000, times: 1 })
  await page.goto('/sites')
  await choose(MILL_YARD)
  await expect(page.getByText('Something went wrong')).toBeVisible()

  const deliverWithoutAnswer = async (route: Route) => {
    // Passes the request on to the gateway but never answers the page. The server then has the new
    // site while the client knows nothing of it, and must find out by asking.
    await route.fetch()
  }
  await page.route('**/sites/switch/*', deliverWithoutAnswer, { times: 1 })
  await choose(MILL_YARD)
  await expect(page).toHaveURL('/home')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Building guide' })).toBeVisible()
})

test.describe('a switch renews the token first, which names the site', () => {
  test.use({ signedInAs: null })
  // The first two calls expected of a switch. An employee's token is renewed right after the
  // switch; for somebody from an identity gateway the context follows with no token call in
  // between.
  const firstSteps = { employee: ['switch', 'token'], singleSignOn: ['switch', 'context'] }

  for (const person of ['employee', 'singleSignOn'] as const)
    test(`unless an identity gateway issued it: ${person}`, async ({ page }) => {
      const login = new LoginPage(page)
      if (person === 'employee') await login.signIn(PEOPLE[person].email)
      else await login.signInAtIdentityGateway(PEOPLE[person].email)
      await expect(page).toHaveURL('/home')
      await page.goto('/sites')
      await expect(siteTile(page, OBSERVATORY)).toBeVisible()

      const taken: string[] = []
      // The listener starts once the list is shown, so that the calls of the login and the page
      // load are less likely to be counted in.
      page.on('request', request => {
        // Takes the step's name from the path: "/v1/sites/switch/x" gives "switch" and
        // "/v2/oauth/token" gives "token". Other paths give undefined and are left out.
        const step = /\/(switch|token|context)\b/.exec(new URL(request.url()).pathname)?.[1]
        if (step) taken.push(step)
      })
      await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
      await expect(page).toHaveURL('/home')
      // Later calls may come in different orders, so only the first two are compared.
      expect(taken.slice(0, 2)).toEqual(firstSteps[person])
    })
})

test.describe('somebody from an identity gateway', () => {
  test.use({ signedInAs: null })

  test('is kept from public sites', async ({ page }) => {
    const publicSite = SITES.find(site => site.siteAccessRestrictionLevelId === 1)!
    await new LoginPage(page).signInAtIdentityGateway(PEOPLE.singleSignOn.email)
    await expect(page).toHaveURL('/home')
    await page.goto('/sites')
    // Waits for a site that is offered. Without it, the next check would pass on a list that has
    // not loaded yet.
    await expect(siteTile(page, OBSERVATORY)).toBeVisible()
    await expect(siteTile(page, publicSite)).toBeHidden()
    // Opens the details by address, since a site that is merely missing from the list could still
    // be reached this way.
    await page.goto(`/sites/${publicSite.id}/details`)
    await expect(page.getByText('Site preview unavilable for your user')).toBeVisible()
  })
})

test('a site’s details tell of it and lead to it', async ({ page }) => {
  await page.goto('/sites')
  await siteTile(page, OBSERVATORY).getByRole('link', { name: 'Details' }).click()
  await expect(page.getByText('The lifts to floors 20 and above')).toBeVisible()
  await expect(page.getByText('48 avenue du Lion')).toBeVisible()
  await page.getByRole('button', { name: 'Select this site' }).click()
  await expect(page).toHaveURL('/home')
  // Going back skips the details page, so a user who has chosen doesn't land on the choice again.
  await page.goBack()
  await expect(page).toHaveURL('/sites')
})

test('a site that is not offered leads back to the list', async ({ page }) => {
  await page.goto('/sites/unknown/details')
  await page.getByRole('button', { name: 'Sites' }).click()
  await expect(page).toHaveURL('/sites')
})

test('a site chosen on the way to a request leads back to the request', async ({ page }) => {
  await skipTutorial(page)
  await page.goto('/service_request/create')
  await page.getByRole('link', { name: 'Switch site here' }).click()
  await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
  // The pattern has no anchors and so allows for anything that follows the path.
  await expect(page).toHaveURL(/service_request.create/)
  await expect(page.getByText(`Not on ${OBSERVATORY.name}?`)).toBeVisible()
})

test('a site without the service that the user came from opens with its home page', async ({
  page,
  gateway,
}) => {
  await skipTutorial(page)
  await page.goto('/service_request/create')
  await page.getByRole('link', { name: 'Switch site here' }).click()
  const news = { id: '1', name: 'Content', setupOptions: [], navigation: { isEnabled: true, orderIndex: 1 } }
  // Added after the request page has opened, because that page needs the service that this answer
  // leaves out. Only the new site's services are replaced.
  await gateway.addFault({
    call: 'GET /v1/sites/*/available-services',
    status: 200,
    body: { availableServices: [news] },
  })
  await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
  await expect(page).toHaveURL('/home')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: OBSERVATORY.name })).toBeVisible()
})

test('a code leads to its site; a wrong one says so and waits for another', async ({ page }) => {
  await page.goto('/sites')
  const dialog = await typeCode(page, 'NOWHERE')
  await expect(dialog.getByText('This QR code has not been recognized')).toBeVisible()
  await dialog.getByRole('textbox').fill(OBSERVATORY.code)
  // The message must go as soon as the text changes, before the new code is validated.
  await expect(dialog.getByText('This QR code has not been recognized')).toBeHidden()
  await dialog.getByRole('button', { name: 'Validate' }).click()
  await expect(page).toHaveURL('/home')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Stays', exact: true })).toBeVisible()
})

test('a code that the user changes while it is looked up leads nowhere', async ({ page, gateway }) => {
  await page.goto('/sites')
  // Only the first lookup is slow. The second one, for the changed code, is answered without the
  // delay.
  await gateway.addFault({ call: 'GET /v1/sites/by-code', delay: 2000, times: 1 })
  const lateAnswer = page.waitForResponse(/by-code/)
  const dialog = await typeCode(page, OBSERVATORY.code)
  await dialog.getByRole('textbox').fill('NOWHERE')
  // The late answer belongs to a code that is no longer in the field. Waiting for it makes sure
  // that it had its chance to start a switch before the new code is sent.
  await lateAnswer
  await dialog.getByRole('button', { name: 'Validate' }).click()
  await expect(dialog.getByText('This QR code has not been recognized')).toBeVisible()
  // The late answer named an existing site, so a client that acted on it would have left a switch
  // in this record.
  expect(await gateway.callsOf(SWITCH)).toEqual([])
})

test('a scanned code leads to its site', async ({ page }) => {
  await showCode(page, OBSERVATORY.code)
  await page.goto('/sites')
  await page.getByRole('button', { name: 'Select site with QR Scanner' }).click()
  await expect(page).toHaveURL('/home')
})

test('a scanned code without a site says so', async ({ page }) => {
  await showCode(page, 'NOWHERE')
  await page.goto('/sites')
  await page.getByRole('button', { name: 'Select site with QR Scanner' }).click()
  await expect(page.getByRole('alertdialog').getByText('This QR code has not been recognized')).toBeVisible()
})

test('a switch without an answer changes nothing and says so', async ({ page, gateway }) => {
  await page.goto('/sites')
  await gateway.addFault({ call: SWITCH, drop: true })
  const search = page.getByRole('searchbox', { name: 'Search' })
  await search.fill('tower')
  await expect(heading(page, 'Search results')).toBeVisible()
  await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // The kept search text shows that the list was not rebuilt, and the navigation below must still
  // name the old site.
  await expect(search).toHaveValue('tower')
  await expect(page).toHaveURL('/sites')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: RIVERSIDE.name })).toBeVisible()
})

test('the list stays away until a switch has ended', async ({ page, gateway }) => {
  await page.goto('/sites')
  // The services come late in a switch. Holding them for 4 seconds keeps the switch running after
  // its own call has been answered.
  await gateway.addFault({ call: 'GET /v1/sites/*/available-services', delay: 4000 })
  const services = page.waitForRequest(/available-services/)
  await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
  await services
  await page.waitForTimeout(1000)
  // Looks one second into the 4-second delay and counts once, without retries. A retrying check
  // would also pass if the list were gone for just a moment.
  expect(await siteTile(page, OBSERVATORY).count()).toBe(0)
  await expect(page).toHaveURL('/home')
})

test('who goes back during a switch is not called away again', async ({ page, gateway }) => {
  await page.goto('/sites')
  await siteTile(page, OBSERVATORY).getByRole('link', { name: 'Details' }).click()
  // The switch is answered after 2 seconds, when the user is already back at the list. That answer
  // must not take them to the home page.
  await gateway.addFault({ call: SWITCH, delay: 2000 })
  await page.getByRole('button', { name: 'Select this site' }).click()
  await page.goBack()
  await expect(heading(page, 'Recently visited')).toBeVisible()
  await expect(page).toHaveURL('/sites')
})

test('what is typed during a switch stays, and can be sent before the new site opens', async ({ page }) => {
  await page.goto('/sites')
  // Holds the switch until letSwitch() is called, so that the form is opened and half filled in
  // while the old site still applies.
  const letSwitch = await holdCall(page, `/sites/switch/${OBSERVATORY.id}`)
  await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await page.getByRole('link', { name: 'Feedback' }).click()
  await page.getByRole('button', { name: /Complaint/ }).click()
  await page.getByRole('button', { name: 'Reception' }).click()
  await page.getByRole('textbox', { name: 'Subject' }).fill('Door')
  // The switch goes on between two fields. The subject typed before must outlast it, and the form
  // must still take the comment and be sent.
  await letSwitch()
  await page.getByRole('textbox', { name: 'Comment' }).fill('It sticks')
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('Your feedback was submitted')).toBeVisible()

  // Observatory Tower takes no feedback.
  await expect(page).toHaveURL('/home')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: OBSERVATORY.name })).toBeVisible()
})

// The second case is a successful answer without the list in it. It has to count as a failure, or
// the user would see an empty page with no way to ask again.
for (const [why, fault] of [
  ['that did not come', { drop: true }],
  ['that an answer left out', { status: 200, body: {} }],
] as const) {
  test(`sites ${why} are asked for again`, async ({ page, gateway }) => {
    // With one use, the fault spoils the first answer and "Retry" gets the real one.
    await gateway.addFault({ call: LIST, times: 1, ...fault })
    await page.goto('/sites')
    await page.getByRole('button', { name: 'Retry' }).click()
    await expect(siteTile(page, OBSERVATORY)).toBeVisible()
  })
}

test('without its context after a switch the user is led to the sites', async ({ page, gateway }) => {
  await page.goto('/sites')
  await expect(siteTile(page, OBSERVATORY)).toBeVisible()
  // Added once the list is visible, because the start of the page needs the context too.
  await gateway.addFault({ call: 'GET /v1/user/context', status: 404 })
  await siteTile(page, OBSERVATORY).getByRole('button', { name: 'Select' }).click()
  // The page is at "/sites" already, so the address check below would pass at once. Waiting for
  // the switch call makes sure that the switch has begun.
  await expect.poll(() => gateway.callsOf(SWITCH)).toHaveLength(1)
  await expect(page).toHaveURL('/sites')
  await expect(siteTile(page, RIVERSIDE).first()).toBeVisible()
})

test('a site whose first answer got lost comes with its own services', async ({ page, gateway }) => {
  await page.goto('/sites')
  await expect(siteTile(page, MILL_YARD)).toBeVisible()
  // Loses only the first context after the switch. The next question for it succeeds, and the
  // client must then show the new site with its own services, not those of the old one.
  await gateway.addFault({ call: 'GET /v1/user/context', drop: true, times: 1 })
  await siteTile(page, MILL_YARD).getByRole('button', { name: 'Select' }).click()
  await expect(siteTile(page, RIVERSIDE).first()).toBeVisible()
  await page.getByRole('link', { name: 'Account' }).click()
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: `My site ${MILL_YARD.name}` })).toBeVisible()
  await expect(page.getByRole('link', { name: 'Building guide' })).toBeVisible()
  await expect(page.getByRole('link', { name: 'Buses' })).toBeHidden()
})

test('three thousand sites: all are found, the pictures of the shown ones are asked for', async ({
  page,
  gateway,
}) => {
  // Repeats the known sites in turn by the remainder of the index, and gives each copy its own id,
  // name and picture. Unique ids matter, since the pictures are counted by them further down.
  const sites = Array.from({ length: 3000 }, (_, index) => ({
    ...SITES[index % SITES.length],
    id: `site-${index}`,
    name: `Site ${index}`,
    images: [`picture-${index}`],
  }))
  await gateway.addFault({ call: LIST, status: 200, body: { sites } })
  await page.goto('/sites')
  // "Site 1" also fits "Site 10" or "Site 100", so first() is needed. "Site 2999" at the end fits
  // just one, as the numbers run from 0 to 2999.
  await expect(siteTile(page, { name: 'Site 1' }).first()).toBeVisible()
  const pictures = await gateway.callsOf('GET /v1/images')
  // A call can name several pictures in its query, so the ids are flattened before they are
  // counted. Fewer than 100 out of 3000 means that only tiles near the view ask, and fewer than 5
  // calls means that they ask together.
  expect(pictures.flatMap(({ query }) => query.id ?? []).length).toBeLessThan(100)
  expect(pictures.length).toBeLessThan(5)
  await page.getByRole('searchbox', { name: 'Search' }).fill('site 2999')
  await expect(siteTile(page, { name: 'Site 2999' })).toBeVisible()
})

test.describe('a new user', () => {
  test.use({ signedInAs: 'withoutContract' })

  // Asking for the home page leads to the onboarding as long as the user has no contract. Choosing
  // a site there must open the home page, with no second login.
  test('starts by choosing a site, which gives them their contract', async ({ page }) => {
    await page.goto('/home')
    await expect(page).toHaveURL('/onboarding/start')
    await page.getByRole('button', { name: "Let's go" }).click()
    await expect(page).toHaveURL('/onboarding/location')
    await siteTile(page, RIVERSIDE).getByRole('button', { name: 'Select' }).click()
    await expect(page).toHaveURL('/home')
    await expect(page.getByText('Lina')).toBeVisible()
  })
})

test('a shared link takes a signed-in user to its site', async ({ page }) => {
  await page.goto(`/share/${OBSERVATORY.code}`)
  await expect(page).toHaveURL('/home')
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await expect(page.getByRole('link', { name: 'Stays', exact: true })).toBeVisible()
})
