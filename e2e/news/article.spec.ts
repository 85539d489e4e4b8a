/*
 * Drives the article page in a browser, against a gateway whose answers a test can replace through
 * addFault. The tests reach an article from the list at /content or by its own address, then check
 * what the reader sees. A fault has to be added before the step that sends the call it concerns,
 * so its place in a test decides which request it meets. Two tables turn into tests of their own,
 * one for refused answers and one for the sites that an article belongs to.
 */
import type { Page } from '@playwright/test'
import { NEWS } from '../../gateway/data/news'
import { OBSERVATORY, RIVERSIDE } from '../../gateway/data/sites'
import { expectNoScriptRan, HOSTILE, HOSTILE_LINK } from '../support/hostileMarkup'
import { expect, test } from '../support/test'

const FEED = 'GET /v1/contents/homepage'
const ARTICLE = 'GET /v1/contents/news-0'
/**
 * The stars leave open the method and the article id, so a fault on this call does not depend on
 * the verb that the client uses to set a reaction.
 */
const REACTION = '* /v1/contents/*/reaction'
const GARDEN = 'The rooftop garden opens on Monday'

const heading = (page: Page) => page.getByRole('heading', { name: GARDEN, level: 2 })
/**
 * The accessible name changes with the state: it ends in "React" or, once Love is chosen, reads
 * "LOVE reaction. Change reaction". Matching both endings lets one locator serve before and after
 * a choice.
 */
const reactionButton = (page: Page) => page.getByRole('button', { name: /React$|reaction. Change reaction$/ })

/**
 * The first click opens the choice and the second takes a reaction from it. Without exact, "Love"
 * would also match "LOVE reaction. Change reaction", since names are otherwise compared as parts
 * and without regard to case.
 */
async function react(page: Page, name: string) {
  await reactionButton(page).click()
  await page.getByRole('button', { name, exact: true }).click()
}

test('a reader reacts to an article, and the list knows', async ({ page }) => {
  await page.goto('/content')
  await page.getByRole('group', { name: GARDEN }).click()
  await expect(page.getByText('40 seats, half of them in the shade')).toBeVisible()
  await expect(page.getByText('Ce qui vous attend')).toBeHidden()

  await react(page, 'Love')
  await expect(reactionButton(page)).toHaveText('10')
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  const tile = page.getByRole('group', { name: GARDEN })
  await expect(tile).toContainText('24')
  await expect(tile.getByRole('button', { name: 'LOVE reaction. Change reaction' })).toBeVisible()

  // Choosing the reaction that is already set takes it back, so the number in the tile falls from
  // 24 to 23.
  await tile.getByRole('button', { name: 'LOVE reaction. Change reaction' }).click()
  await tile.getByRole('button', { name: 'Love', exact: true }).click()
  await expect(tile).toContainText('23')
  // A click on the tile itself opens the article, as at the start of this test; clicks on the
  // reaction inside it must leave the reader on the list.
  await expect(page).toHaveURL('/content')
})

test('a refused reaction goes again, and the article stays whatever else fails', async ({
  page,
  gateway,
}) => {
  await page.goto('/content/news-0/details')
  await expect(heading(page)).toBeVisible()
  // Both faults wait until the article is on screen, so the first load succeeds and only later
  // calls fail. The delay of 500 ms leaves time to see the 9 that the button shows before the
  // refusal arrives and turns it to "Like".
  await gateway.addFault({ call: REACTION, status: 500, delay: 500 })
  await gateway.addFault({ call: ARTICLE, status: 503 })
  await react(page, 'Love')
  await expect(reactionButton(page)).toHaveText('9')
  await expect(reactionButton(page)).toHaveText('Like')
  // One call opened the page, and the second follows the reaction and meets the 503. The heading
  // is looked at again after that second call, because an earlier look would not show that the
  // article outlives the failure.
  await expect.poll(() => gateway.callsOf(ARTICLE)).toHaveLength(2)
  await expect(heading(page)).toBeVisible()
})

test('an article is shared by its link', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.goto('/content/news-0/details')
  await page.getByRole('button', { name: 'Share' }).click()
  await page.getByRole('button', { name: 'Copy the link' }).click()
  await expect(page.getByText('Link was copied')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /^http.*\/content\/news-0\/details$/,
  )
})

test('an article leads to its event, and outside', async ({ page, context }) => {
  // The route is set on the context because the link opens a popup, whose first request a route on
  // the page would not catch. The two dots in the pattern stand for the slashes.
  await context.route(/^https:..example\.com/, route => route.fulfill({ body: 'Outside' }))
  await page.goto('/content/news-14/details')
  // The wait starts before the click and is awaited after it; started later, it could miss a popup
  // that opens at once.
  const opened = page.waitForEvent('popup')
  await page.getByRole('link', { name: 'The whole report' }).click()
  await expect(await opened).toHaveURL('https://example.com/waste-report')

  await page.goto('/content/news-11/details')
  const event = page.waitForURL('/events/event-2/details')
  await page.getByRole('button', { name: 'See the event' }).click()
  await event
})

// The status alone does not decide the text: a bare 403 gets the general advice, while a 403 with
// the code SITE_HIDDEN names the private site. A 400 reads the same as a 404.
for (const [answer, fault, text] of [
  ['400', { status: 400 }, 'Content you are trying to access does not exist.'],
  ['404', { status: 404 }, 'Content you are trying to access does not exist.'],
  ['403', { status: 403 }, 'Please try again later'],
  ['403 with no reason', { status: 403, body: { error: { code: '' } } }, 'Please try again later'],
  [
    '403 with a reason',
    { status: 403, body: { error: { code: 'SITE_HIDDEN' } } },
    'belongs to a private site',
  ],
] as const)
  test(`an article answered with ${answer} says why it is not there`, async ({ page, gateway }) => {
    await gateway.addFault({ call: ARTICLE, ...fault })
    await page.goto('/content/news-0/details')
    await expect(page.getByText(text)).toBeVisible()
    await page.getByRole('button', { name: 'Go to home' }).click()
    await expect(page).toHaveURL('/home')
  })

test('an article that did not come is asked for again, or left', async ({ page, gateway }) => {
  await page.goto('/content')
  // Without a times limit the fault outlasts the first opening and meets the second one too. Retry
  // can succeed only after clearFaults.
  await gateway.addFault({ call: ARTICLE, drop: true })
  await page.getByRole('group', { name: GARDEN }).click()
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await expect(page).toHaveURL('/content')

  await page.getByRole('group', { name: GARDEN }).click()
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
  await gateway.clearFaults()
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(heading(page)).toBeVisible()
})

// The rows also cover two shapes of the list of sites: objects with an id in the first, bare ids
// in the second.
for (const [name, sites, isTold] of [
  ['this site', [{ id: RIVERSIDE.id }], false],
  ['another site', [OBSERVATORY.id], true],
] as const)
  test(`an article of ${name} says so: ${isTold}`, async ({ page, gateway }) => {
    await gateway.addFault({ call: ARTICLE, status: 200, body: { ...NEWS[0], images: [], sites } })
    await page.goto('/content/news-0/details')
    await expect(heading(page)).toBeVisible()
    // The notice is expected in two places when the article is from elsewhere, and in none
    // otherwise.
    await expect(page.getByText('does not belong to your current site')).toHaveCount(isTold ? 2 : 0)
  })

test('markup from the server runs no script, in the lists or on the page', async ({ page, gateway }) => {
  const hostile = {
    ...NEWS[0],
    title: `Title ${HOSTILE}`,
    details: `<p>Details</p><a href="${HOSTILE_LINK}">Link</a>${HOSTILE}`,
    markdown: `Markdown [link](${HOSTILE_LINK})${HOSTILE}`,
    type: HOSTILE,
    link: { url: HOSTILE_LINK, text: HOSTILE },
  }
  // The type of the first item is itself markup, so it cannot count as a promotion. This copy has
  // the type "Promotional" and an id of its own, which puts the same markup where promotions are
  // shown.
  const promotion = { ...hostile, id: 'other', type: 'Promotional' }
  await gateway.addFault({ call: FEED, status: 200, body: { contents: [hostile, promotion] } })
  await gateway.addFault({ call: ARTICLE, status: 200, body: { ...hostile, images: [] } })
  // The expected texts show which field is drawn where: the lists use details, the article page
  // uses markdown.
  for (const [path, text] of [
    ['/home', 'Details Link'],
    ['/content', 'Details Link'],
    ['/content/news-0/details', 'Markdown link'],
  ] as const) {
    await page.goto(path)
    // The content has to be on screen first, since a page that is still empty would run no script
    // either.
    await expect(page.getByText(text).first()).toBeVisible()
    await expectNoScriptRan(page)
  }
})
