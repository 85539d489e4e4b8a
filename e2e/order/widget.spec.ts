/*
 * Checks the menus widget of the home page: which menus it puts first, for which day, and what it
 * says when there are none. The order comes from visits counted in localStorage under a key that
 * holds the site's id, and the day chosen here carries over to the full list. The last tests put
 * unusable values in that storage before the page starts.
 */
import type { Page } from '@playwright/test'
import { RIVERSIDE } from '../../gateway/data/sites'
import { addDays, formatDate } from '../../src/helpers/dateTime'
import { pickDay } from '../support/pickDay'
import { expect, test } from '../support/test'
import { button, MENUS, menuTile } from './orderPages'

const widget = (page: Page) => page.locator('#facility-menus-widget')
const menus = (page: Page) =>
  widget(page)
    .getByTestId(/^MenuTile-/)
    .getByRole('heading')

/**
 * The function runs in the browser and cannot see the test's constants, so the key is passed in. A
 * missing entry gives null.
 */
const readVisits = (page: Page) =>
  page.evaluate(
    key => JSON.parse(localStorage.getItem(key) ?? 'null') as unknown,
    `menu_visits_${RIVERSIDE.id}`,
  )

test('the home page shows the menus that the user opens most, for the day that they choose', async ({
  page,
}) => {
  await page.goto('/home')
  await expect(menus(page)).toHaveText(['The Orangery', 'Quayside Grill', 'Garden Kitchen'])
  await widget(page).getByRole('link', { name: 'See all' }).click()
  for (const name of ['Coffee Corner', 'Soup Station', 'Coffee Corner']) {
    await menuTile(page, name).click()
    // The menu has to be open before the step back, so that the visit can be counted.
    await expect(page.getByRole('heading', { name })).toBeVisible()
    await page.goBack()
  }
  expect(await readVisits(page)).toEqual([
    { menuId: '3334', visits: 2 },
    { menuId: '3333', visits: 1 },
  ])

  await page.goto('/home')
  // Two visits come before one, and a menu without visits fills the third place.
  await expect(menus(page)).toHaveText(['Coffee Corner', 'Soup Station', 'The Orangery'])
  await widget(page).getByRole('button', { name: 'Today' }).click()
  const tomorrow = addDays(new Date(), 1)
  await pickDay(page.getByRole('dialog', { name: 'Menu for the day' }), tomorrow)
  await expect(widget(page).getByRole('button', { name: formatDate(tomorrow, 'en-GB') })).toBeVisible()
  await widget(page).getByRole('link', { name: 'See all' }).click()
  await expect(button(page, 'Tomorrow')).toHaveAttribute('aria-pressed', 'true')
})

test('menus that did not come are no reason to call the day empty', async ({ page, gateway }) => {
  await gateway.addFault({ call: MENUS, status: 500, times: 1 })
  await page.goto('/home')
  await widget(page).getByRole('button', { name: 'Retry' }).click()
  await expect(menus(page)).toHaveCount(3)

  // A good answer with an empty list is what may be called a day without menus; the failed one
  // above had to offer Retry.
  await gateway.addFault({ call: MENUS, status: 200, body: [] })
  await page.reload()
  await expect(widget(page).getByText('No menu for the moment')).toBeVisible()
})

// The rows go from broken JSON to values that parse but mean nothing: February has no 31st day, a
// past day is no longer on offer, and the menu "gone" does not exist.
for (const [what, filters, visits] of [
  ['can’t be read', '{"filter_date":', '[{'],
  ['has another shape', '{"filter_date":["tomorrow"]}', '{"menuId":"3329"}'],
  ['names no real day', '{"filter_date":{"2099-02-31":true}}', '[null,7,{"menuId":"3330"}]'],
  ['names a day of last year', '{"filter_date":{"2025-01-01":true}}', '[{"menuId":"gone","visits":3}]'],
] as const)
  test(`what the device has kept and ${what} counts as nothing`, async ({ page }) => {
    // An init script runs before the page's own scripts, so the client finds these values when it
    // starts.
    await page.addInitScript(
      ([kept, key, counts]) => {
        localStorage.setItem('Order_menuSelector_filters', kept)
        localStorage.setItem(key, counts)
      },
      [filters, `menu_visits_${RIVERSIDE.id}`, visits] as const,
    )
    await page.goto('/home')
    await expect(widget(page).getByRole('button', { name: 'Today' })).toBeVisible()
    await expect(menus(page)).toHaveText(['The Orangery', 'Quayside Grill', 'Garden Kitchen'])
    // The unusable filter is passed over but not overwritten just by opening the page.
    expect(await page.evaluate(() => localStorage.getItem('Order_menuSelector_filters'))).toBe(filters)
  })
