/*
 * Checks the news list at /content and the news widget of the home page, mostly by what stands in
 * which order. Some tests read the gateway's own news; others replace the answer to the feed call
 * with a body built for the case. A fault with times: 1 is used up by one request, which is how a
 * test moves from a failed load to a good one.
 */
import type { Page } from '@playwright/test'
import { NEWS } from '../../gateway/data/news'
import { Listener } from '../support/listener'
import { expect, test } from '../support/test'

const FEED = 'GET /v1/contents/homepage'
const GARDEN = 'The rooftop garden opens on Monday'

/**
 * Headings of days and titles of news come out as one sequence, so a single comparison checks both
 * the grouping and the order.
 */
const titles = (page: Page) => page.getByRole('main').getByRole('listitem').getByRole('heading')
const tile = (page: Page, name: string) => page.getByRole('group', { name, exact: true })
/**
 * Starts from a complete news item, so that the id, title and date are the only differences
 * between the items of a test.
 */
const item = (id: string, title: string, publishedDate: string) => ({ ...NEWS[0]!, id, title, publishedDate })

test('news stand by day, and are found by category and by words', async ({ page }) => {
  await page.goto('/content')
  await expect(tile(page, GARDEN)).toContainText('the new tables are in the shade. Everybody is welcome.')
  await expect(page.getByText('How do you like your workplace?')).toBeHidden()

  await page.getByRole('button', { name: 'Promotional' }).click()
  await expect(tile(page, 'Winter menu')).toBeVisible()
  await expect(tile(page, GARDEN)).toBeHidden()
  // The category chosen before stays in force, and neither case nor word order counts: "BICYCLE
  // free" finds "A free check for your bicycle".
  await page.getByRole('searchbox', { name: 'Search' }).fill('BICYCLE free')
  await expect(tile(page, 'Winter menu')).toBeHidden()
  await expect(tile(page, 'A free check for your bicycle')).toBeVisible()
  // The words stay in the search box when the category changes, so both conditions apply and
  // nothing is left.
  await page.getByRole('button', { name: 'Other' }).click()
  await expect(page.getByText('Your selection did not return any result.')).toBeVisible()
})

test('news of one day stand together, those without a date at the end', async ({ page, gateway }) => {
  // The first date is written month first, so 8/5/2024 is 5 August, the same day as the ISO date
  // of the fourth item. "Monday too" therefore moves up under Monday's heading, ahead of Tuesday.
  // "soon" is no date, and its item goes to the end without a heading of its own.
  const contents = [
    item('1', 'Monday', '8/5/2024 2:54:00 PM'),
    item('2', 'Some day', 'soon'),
    item('3', 'Tuesday', '2024-08-06T12:00:00Z'),
    item('4', 'Monday too', '2024-08-05T12:00:00Z'),
  ]
  await gateway.addFault({ call: FEED, status: 200, body: { contents } })
  await page.goto('/content')
  await expect(titles(page)).toHaveText([
    'Mon, 05/08/2024',
    'Monday',
    'Monday too',
    'Tue, 06/08/2024',
    'Tuesday',
    'Some day',
  ])
})

test('news that did not come are asked for again', async ({ page, gateway }) => {
  await gateway.addFault({ call: FEED, drop: true, times: 1 })
  await page.goto('/content')
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(tile(page, GARDEN)).toBeVisible()
})

test('without their pictures the news are there all the same', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/images', status: 500 })
  await page.goto('/content')
  await expect(tile(page, GARDEN).locator('svg').first()).toBeVisible()
})

test('the home page shows the latest news, and promotions apart', async ({ page }) => {
  const listener = new Listener(page)
  await listener.start()
  await page.goto('/home')
  const news = page.locator('#content-widget')
  // The list has to match as a whole: the widget's title and then three news. A promotion among
  // them would make it fail.
  await expect(news.getByRole('heading')).toHaveText([
    'Newsfeed',
    GARDEN,
    'Yoga at noon',
    'New parcel lockers',
  ])
  await page.getByRole('button', { name: 'Carousel next button' }).click()
  // Waits until the listener has heard the title of the next promotion, so that the link is
  // followed after the carousel has moved.
  await listener.hears('A free check for your bicycle')
  await page.getByRole('link', { name: 'A free check for your bicycle' }).click()
  await expect(page).toHaveURL('/content/news-12/details')

  await page.getByRole('button', { name: 'Return to the previous page' }).click()
  await news.getByRole('link', { name: 'See all' }).click()
  await expect(page).toHaveURL('/content')
})

// The widget has room for three. With three news there is nothing more to see and no link; a
// fourth adds the link but no tile.
for (const [amount, seesAll] of [
  [3, false],
  [4, true],
] as const)
  test(`of ${amount} news the home page leads to all: ${seesAll}`, async ({ page, gateway }) => {
    // Promotions are shown apart and would not count among the tiles, so they are taken out before
    // the slice; otherwise three items could yield fewer than three tiles.
    const contents = NEWS.filter(({ type }) => type !== 'Promotional').slice(0, amount)
    await gateway.addFault({ call: FEED, status: 200, body: { contents } })
    await page.goto('/home')
    const news = page.locator('#content-widget')
    await expect(news.getByRole('group')).toHaveCount(3)
    await expect(news.getByRole('link', { name: 'See all' })).toHaveCount(seesAll ? 1 : 0)
  })

test('without news the home page says so; without an answer it offers to ask again', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: FEED, status: 200, body: { contents: [] }, times: 1 })
  await page.goto('/home')
  const news = page.locator('#content-widget')
  await expect(news.getByText('No info yet, come back later')).toBeVisible()
  // This title belongs to the promotions, so an empty feed hides it and the full feed at the end
  // brings it back.
  await expect(page.getByText('Top News')).toBeHidden()

  // The empty answer was used up by the first load. The reload meets the 503, and Retry then gets
  // the gateway's own news.
  await gateway.addFault({ call: FEED, status: 503, times: 1 })
  await page.reload()
  await news.getByRole('button', { name: 'Retry' }).click()
  await expect(news.getByText(GARDEN)).toBeVisible()
  await expect(page.getByText('Top News')).toBeVisible()
})
