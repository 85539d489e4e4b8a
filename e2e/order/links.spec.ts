/*
 * Follows links into the menu pages, many of them stale or incomplete, and checks the address at
 * which each one ends. Links name a site by its code, or a menu by its id and day, or a whole path
 * down to a product. The days come from dayIn, so the links do not go out of date. Where a test
 * calls offerOnly, it does so before the first page opens, because the services of the site decide
 * between /menu and /order.
 */
import { MILL_YARD, RIVERSIDE } from '../../gateway/data/sites'
import { expect, test } from '../support/test'
import { button, dayIn, MENUS, menuTile, NO_RESULT, offerOnly } from './orderPages'

test('a link opens its menu cold, on another site too, and the way back does not lead through it', async ({
  page,
}) => {
  // Gives the history an entry to go back to. Had the redirect left an entry of its own, goBack
  // would land on it and be led forward again.
  await page.goto('/services')
  await page.goto(`/module_redirect/FR/${MILL_YARD.code}/menu?menuId=3330&menuDate=${dayIn(2)}`)
  await expect(page.getByRole('heading', { name: 'Weaver Coffee' })).toBeVisible()
  // The facility's id is left open, and [^?]* allows no query before the path, so the parameters
  // of the link must be gone.
  await expect(page).toHaveURL(new RegExp(`^[^?]*/menu/[^/]+/3330/${dayIn(2)}/products$`))
  await page.goBack()
  await expect(page).toHaveURL('/services')
})

test('a link to the side that the site lacks opens the menu on the other', async ({ page }) => {
  await page.goto(`/module_redirect/FR/${RIVERSIDE.code}/order?menuId=3330&menuDate=${dayIn(0)}`)
  await expect(page.getByRole('heading', { name: 'Quayside Grill' })).toBeVisible()
  await expect(page).toHaveURL(/\/menu\/[^/]+\/3330\//)
})

test('a link to a menu that is gone shows the others of its day', async ({ page, gateway }) => {
  await page.goto(`/menu/redirect/gone/${dayIn(1)}`)
  await expect(page).toHaveURL('/menu')
  // The menu is gone but the day of the link still counts, so the list opens on it.
  await expect(button(page, 'Tomorrow')).toHaveAttribute('aria-pressed', 'true')

  await page.goto('/menu/redirect/no-menu/no-date')
  await expect(page).toHaveURL('/menu')
  await expect(menuTile(page, 'The Orangery')).toBeVisible()
  // A menuDate arrives as a list, and String turns a list of one into plain text that a Set can
  // compare. Over both visits tomorrow is the only day asked for: "no-date" never reaches the
  // gateway.
  const days = (await gateway.callsOf(MENUS)).map(({ query }) => String(query.menuDate))
  expect(new Set(days)).toEqual(new Set([dayIn(1)]))
})

test('without an answer a link leads to the list, which says so', async ({ page, gateway }) => {
  await gateway.addFault({ call: MENUS, status: 400 })
  await page.goto(`/menu/redirect/3329/${dayIn(0)}`)
  await expect(page).toHaveURL('/menu')
  await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
})

test('a product that the menu no longer has leads to those that it has', async ({ page }) => {
  // The product is dropped from the address, while the facility, menu and day are kept.
  await page.goto(`/menu/product/f1/3329/${dayIn(0)}/gone`)
  await expect(page).toHaveURL(`/menu/f1/3329/${dayIn(0)}/products`)
  await expect(page.getByText('Espresso')).toBeVisible()
})

test('links that name too little ask for no day that is none, and say that there is nothing', async ({
  page,
  gateway,
}) => {
  for (const path of ['/menu/product/no-facility/no-menu/no-date/7', '/menu/f1/no-menu/no-date/products']) {
    await page.goto(path)
    await expect(page.getByText(NO_RESULT)).toBeVisible()
    await expect(button(page, 'Return to the previous page')).toBeVisible()
  }
  // Counted after both paths, so neither of them may have asked for a menu.
  expect(await gateway.callsOf(MENUS)).toEqual([])
})

test('a site where food can be ordered but has no read-only menus shows them all the same', async ({
  page,
  gateway,
}) => {
  // With ordering as the only service, the same menus and products appear under /order instead of
  // /menu.
  await offerOnly(gateway, 'Food.Order')
  await page.goto('/home')
  await page.getByRole('link', { name: 'See all' }).click()
  await expect(page).toHaveURL('/order')
  await menuTile(page, 'The Orangery').click()
  await page.getByRole('link', { name: 'Espresso' }).click()
  await expect(page).toHaveURL(/\/order\/product\//)
  await expect(page.getByText('€1.60')).toBeVisible()

  await page.goto(`/order/redirect/3329/${dayIn(0)}`)
  await expect(page).toHaveURL(/\/order\/[^/]+\/3329\/.+\/products$/)
})

test('a step back onto a link that only leads on ends at the menus', async ({ page, gateway }) => {
  await offerOnly(gateway, 'Food.Order', 'Food.Menu')
  await page.goto('/menu')
  await expect(menuTile(page, 'The Orangery')).toBeVisible()
  // The history entry that an old link or bookmark leaves.
  await page.evaluate(
    path => {
      // Changes the address of the current entry and keeps its state, without loading anything.
      // The list stays on screen, and the redirect is met only by the step back, which must not
      // lead into the products again.
      window.history.replaceState(window.history.state, '', path)
    },
    `/order/redirect/3329/${dayIn(0)}`,
  )
  await menuTile(page, 'The Orangery').click()
  await expect(page).toHaveURL(/products$/)
  await page.goBack()
  await expect(page).toHaveURL('/order')
})

test('addresses that no page has lead to the menus, and ordering has retired', async ({ page, gateway }) => {
  await offerOnly(gateway, 'Food.Order', 'Food.Menu')
  // An unknown address falls back to the start of its own side, /menu or /order. The history of
  // orders is the exception and gets a notice.
  await page.goto('/menu/history')
  await expect(page).toHaveURL('/menu')
  await page.goto('/order/no/such/page')
  await expect(page).toHaveURL('/order')
  await page.goto('/order/history')
  await expect(page.getByText('This module has been retired')).toBeVisible()
  await button(page, 'Go to home').click()
  await expect(page).toHaveURL('/home')
})

test('a site without a currency shows plain prices', async ({ page }) => {
  await page.route('**/user/context?*', async route => {
    const response = await route.fetch()
    // Works on the raw text, so every place in the answer that names the euro is changed, however
    // deep it lies.
    const text = (await response.text()).replaceAll('"isoCode":"EUR"', '"isoCode":""')
    await route.fulfill({ response, body: text })
  })
  await page.goto(`/menu/redirect/3329/${dayIn(0)}`)
  // The text of a tile is read in one piece, so the letter that ends the description stands right
  // before 1.60. A currency sign in between would not match.
  await expect(page.getByTestId('tile').first()).toHaveText(/^Espresso.*[a-z]1\.60$/)
})
