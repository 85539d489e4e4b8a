/*
 * Walks through the tree of content pages by menu, cards, back button and direct address. The
 * gateway's own pages serve as the normal case. A fault with status 200 replaces an answer, which
 * lets a test rename, damage or empty a page, while a dropped call or an error status tests the
 * Retry button. Faults are set before the page that triggers the call is opened.
 */
import type { Page } from '@playwright/test'
import { CONTENT_PAGES } from '../../gateway/data/contentPages'
import { expectNoScriptRan, HOSTILE, HOSTILE_LINK } from '../support/hostileMarkup'
import { expect, test } from '../support/test'

const PAGE = 'GET /v1/contentpages/*'
const CHILDREN = 'GET /v1/contentpages/*/children'

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true, level: 2 })
const child = (page: Page, name: string) => page.getByRole('group', { name, exact: true })
const goBack = (page: Page) => page.getByRole('button', { name: 'Return to the previous page' })

async function openFromMenu(page: Page, name: string) {
  await page.getByRole('button', { name: 'Open navigation' }).click()
  await page.getByRole('link', { name, exact: true }).click()
}

test('a user goes down the tree of pages, and up again', async ({ page }) => {
  await page.goto('/home')
  await openFromMenu(page, 'Wellbeing')
  await expect(page.getByText('body and mind')).toBeVisible()
  // A page opened from the menu is the top of its tree, so there is nothing to go up to.
  await expect(goBack(page)).toBeHidden()

  await child(page, 'Sport').click()
  const maps = page.getByRole('link', { name: '14 quai des Brumes' })
  // The commas and spaces of the address are escaped, and the name of the page goes along as the
  // label of the place.
  await expect(maps).toHaveAttribute(
    'href',
    'https://maps.apple.com/?z=17&address=14%20quai%20des%20Brumes%2C%20Lyon%2C%2069002%2C%20France&q=Sport',
  )
  await child(page, 'Gym').click()
  await expect(page.getByText('The first visit includes an introduction.')).toBeVisible()
  // Moving between pages loads no new document, so the browser does not reset the focus. The
  // client has to move it to the new page.
  await expect(page.getByRole('main', { name: 'Gym', exact: true })).toBeFocused()

  // A reload empties the memory of the client, so the way up from Gym to Sport and on to Wellbeing
  // has to be found again from the address or from stored data.
  await page.reload()
  await goBack(page).click()
  await expect(page.getByText('Running group')).toBeVisible()
  await goBack(page).click()
  await expect(page).toHaveURL('/content_page/Wellbeing')
})

// Each name holds something that has a meaning in an address: a question mark starts the query, a
// slash splits the path, a percent sign starts an escape, and -id separates the name of a page
// from its id, as in Sport-id followed by the id.
for (const name of ['What?', 'A/B', '100% safe', 'Anti-idling'])
  test(`the pages below "${name}" open from the menu and by their links`, async ({ page, gateway }) => {
    const [root, sport] = CONTENT_PAGES
    const navigation = { isEnabled: true, orderIndex: 1, name }
    const service = { name: 'ContentPage', setupOptions: [], contentPageId: root!.id, navigation }
    const availableServices = [service]
    await gateway.addFault({
      call: 'GET /v1/sites/*/available-services',
      status: 200,
      body: { availableServices },
    })
    // Only the names in the menu and on the card change. The pages themselves still come from the
    // gateway under their own names, so the headings stay Wellbeing and Sport.
    await gateway.addFault({ call: CHILDREN, status: 200, body: [{ ...sport, name }] })
    await page.goto('/home')
    await openFromMenu(page, name)
    await expect(heading(page, 'Wellbeing')).toBeVisible()
    await child(page, name).click()
    await expect(heading(page, 'Sport')).toBeVisible()
    // After the reload the address alone tells which page is meant, so a name that was escaped
    // wrongly would fail here.
    await page.reload()
    await goBack(page).click()
    await expect(heading(page, 'Wellbeing')).toBeVisible()
  })

test('a page that did not come is asked for again', async ({ page, gateway }) => {
  await gateway.addFault({ call: PAGE, drop: true, times: 1 })
  await page.goto('/content_page/Wellbeing')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(heading(page, 'Wellbeing')).toBeVisible()
})

test('a page stays when neither its pictures nor the pages below it come', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/images', drop: true })
  // The children fail once and can be fetched by Retry. The pictures fail for the whole test, and
  // the page must do without them.
  await gateway.addFault({ call: CHILDREN, status: 500, times: 1 })
  await page.goto('/content_page/Wellbeing')
  await expect(heading(page, 'Wellbeing')).toBeVisible()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(child(page, 'Sport')).toBeVisible()
})

// An empty list of images and an image that can't be shown have to end alike.
for (const [state, images] of [
  ['does not come', []],
  ['is damaged', [{ id: 'map', mimeType: 'image/png', content: 'AAAA' }]],
] as const)
  test(`a map that ${state} leaves the card of a street, and none of a town`, async ({ page, gateway }) => {
    // A town without a street gets no card unless its map can be shown.
    const town = { ...CONTENT_PAGES[0], addressCity: 'Lyon', mapImageId: 'map' }
    await gateway.addFault({ call: 'GET /v1/images', status: 200, body: images })
    await gateway.addFault({ call: PAGE, status: 200, body: town })
    await page.goto('/content_page/Wellbeing')
    await expect(heading(page, 'Wellbeing')).toBeVisible()
    await expect(page.getByText('Lyon')).toBeHidden()
    // With a street the card appears even without a map. The new answer has to take the place of
    // the one set above for the same call.
    await gateway.addFault({ call: PAGE, status: 200, body: { ...town, addressLine1: 'Quai des Brumes' } })
    await page.reload()
    await expect(page.getByRole('link', { name: 'Quai des Brumes' })).toBeVisible()
  })

test('an address without a page says so, and asks nobody', async ({ page, gateway }) => {
  await page.goto('/content_page/Nowhere')
  await expect(page.getByText('Content you are trying to access does not exist.')).toBeVisible()
  // The name belongs to no page in the menu and the address holds no id, so there is nothing to
  // ask the gateway for.
  expect(await gateway.callsOf(PAGE)).toEqual([])

  // This address does hold an id, gone, so the missing page may show only in the answer. That is
  // why the calls are not counted again.
  await page.goto('/content_page/Wellbeing/Old%20page-idgone')
  await expect(page.getByText('Content you are trying to access does not exist.')).toBeVisible()
})

test('an address that no page has leads home', async ({ page, gateway }) => {
  // Neither service says which page or web site it opens, so none of the addresses below has a
  // target.
  const availableServices = ['ContentPage', 'ExternalWebsite'].map(name => ({ name, setupOptions: [] }))
  await gateway.addFault({
    call: 'GET /v1/sites/*/available-services',
    status: 200,
    body: { availableServices },
  })
  for (const path of ['/content_page', '/content_page/a/b/c', '/external']) {
    await page.goto(path)
    await expect(page).toHaveURL('/home')
  }
})

test('markup from the server runs no script', async ({ page, gateway }) => {
  // Markup sits in the name, the parent, the street, the description and both the text and the
  // link of the markdown, as each may be rendered by different code.
  const hostile = {
    ...CONTENT_PAGES[0],
    name: `Name ${HOSTILE}`,
    parent: { id: 'parent', name: HOSTILE },
    markdown: `Markdown [link](${HOSTILE_LINK})${HOSTILE}`,
    addressLine1: `Street ${HOSTILE}`,
    description: HOSTILE,
  }
  await gateway.addFault({ call: PAGE, status: 200, body: hostile })
  await gateway.addFault({ call: CHILDREN, status: 200, body: [hostile] })
  await page.goto('/content_page/Wellbeing')
  // Both texts have to be on screen first. Before that, a script in them would have had no chance
  // to run.
  await expect(page.getByText('Markdown link')).toBeVisible()
  await expect(page.getByText('Street')).toBeVisible()
  await expectNoScriptRan(page)
})
