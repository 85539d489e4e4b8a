/*
 * Walks through the menus as a visitor does: from the list of a day to the products of a menu,
 * then to one product and back. It also checks what is kept on the way, such as the day and the
 * scroll position, and what is shown when answers fail or have gaps. openMenu and the helpers of
 * orderPages do the clicking, while expected ids come from the gateway's own facilities. Days are
 * counted from the real clock of the test process, even where the page's clock is moved.
 */
import type { Page } from '@playwright/test'
import { findFacilities } from '../../gateway/data/facilities'
import { RIVERSIDE } from '../../gateway/data/sites'
import { expect, test } from '../support/test'
import { button, chooseMoment, dayIn, goBack, MENUS, menuTile, NO_RESULT } from './orderPages'

const products = (page: Page) => page.getByTestId('tile').getByRole('heading')
const sections = (page: Page) => page.locator('[id^="section_title_"]')
/**
 * Expects the title to exist in the gateway's data; with a wrong one, find gives undefined and
 * reading the id throws.
 */
const facility = (title: string) => findFacilities(RIVERSIDE.id).find(place => place.title === title)!

async function openMenu(page: Page, name = 'The Orangery') {
  await page.goto('/menu')
  await menuTile(page, name).click()
}

test('a user finds a product by moment and category, reads it, and comes back to where they were', async ({
  page,
}) => {
  await openMenu(page)
  await expect(products(page).first()).toHaveText('Espresso')
  await chooseMoment(page, 'Lunch')
  await button(page, 'Main dishes').click()
  // A category brings its subcategories along, each as a section below it.
  await expect(sections(page)).toHaveText(['Main dishes', 'Grill', 'Pasta'])
  await expect(products(page)).toHaveText([
    'Dish of the day',
    'Chicken burger',
    'Halloumi burger',
    'Penne with pesto',
    'Lasagne',
  ])

  const lasagne = page.getByRole('link', { name: 'Lasagne' })
  // The box is measured from the edge of the viewport, so an equal box after the return means that
  // the scroll position came back too. Scrolling first makes sure that the click itself does not
  // move the page after the measurement.
  await lasagne.scrollIntoViewIfNeeded()
  const place = await lasagne.boundingBox()
  await lasagne.click()
  await expect(page.getByRole('heading', { name: 'Lasagne' })).toBeVisible()
  await expect(page.getByText('€8.20')).toBeVisible()
  await expect(page).toHaveTitle(/^Lasagne/)
  await goBack(page)
  // All five products have to be there before the second measurement, since a list that is still
  // filling could put the link elsewhere.
  await expect(products(page)).toHaveCount(5)
  expect(await lasagne.boundingBox()).toEqual(place)

  await chooseMoment(page, 'Breakfast')
  // Another moment may lack the category, so the choice falls back to all.
  await expect(button(page, 'All')).toHaveAttribute('aria-pressed', 'true')
})

test('a search looks for products of the chosen moment', async ({ page }) => {
  await openMenu(page)
  await chooseMoment(page, 'Lunch')
  await button(page, 'Open the search box').click()
  // Case and order do not count, and the start of a word is enough: "gr" finds "Greek".
  await page.getByRole('searchbox', { name: 'Search items' }).fill('SALAD gr')
  await expect(products(page)).toHaveText(['Greek salad'])
  // Espresso was the first product when the menu opened, but it is not served at lunch, so the
  // search must not find it there.
  await page.getByRole('searchbox').fill('espresso')
  await expect(page.getByText(NO_RESULT)).toBeVisible()
})

test('menus are found by day and by the name of their facility', async ({ page }) => {
  await page.goto('/menu')
  const search = page.getByRole('searchbox', { name: 'Search items' })
  await search.fill('kitchen garden')
  await expect(menuTile(page, 'Garden Kitchen')).toBeVisible()
  await expect(menuTile(page, 'The Orangery')).toBeHidden()
  // The search on this page goes by the facility's name, so the name of a moment finds nothing.
  await search.fill('lunch')
  await expect(page.getByText(NO_RESULT)).toBeVisible()

  await search.fill('')
  await button(page, 'Tomorrow').click()
  await menuTile(page, 'The Orangery').click()
  await expect(page).toHaveURL(`/menu/${facility('The Orangery').id}/3329/${dayIn(1)}/products`)
  await expect(page.getByRole('main').getByText('Tomorrow')).toBeVisible()
  await goBack(page)
  await expect(button(page, 'Tomorrow')).toHaveAttribute('aria-pressed', 'true')
})

test('a menu list that stays open overnight moves on with the day, unless another was chosen', async ({
  page,
  gateway,
}) => {
  // The lifetime is in seconds, here seven days. The page's clock jumps by more than a day below,
  // and the session has to outlast that.
  await gateway.setTokenLifetime(7 * 24 * 3600)
  await page.clock.install({ time: new Date(`${dayIn(0)}T23:59:30`) })
  await page.goto('/menu')
  await expect(menuTile(page, 'The Orangery')).toBeVisible()
  // One minute, from 23:59:30 to 00:00:30. The page's today is now dayIn(1), although the test
  // process still counts from the day before.
  await page.clock.fastForward('01:00')
  await expect(button(page, 'Today')).toHaveAttribute('aria-pressed', 'true')
  // The request follows the change of day at some point, so the latest call is polled until it
  // asks for the new date.
  await expect
    .poll(async () => (await gateway.callsOf(MENUS)).at(-1)?.query)
    .toMatchObject({ menuDate: [dayIn(1)] })

  // Seen from the page this is dayIn(2). After 25 hours that day has begun, so the same choice now
  // reads "Today" and the menu opens with dayIn(2) in its address. A choice that moved on with the
  // clock would give dayIn(3).
  await button(page, 'Tomorrow').click()
  // As long as a day can be, when the clocks are put back.
  await page.clock.fastForward('25:00:00')
  await expect(button(page, 'Today')).toHaveAttribute('aria-pressed', 'true')
  await menuTile(page, 'The Orangery').click()
  await expect(page).toHaveURL(new RegExp(dayIn(2)))
})

test('a user reads when a facility is open', async ({ page }) => {
  await openMenu(page, 'Garden Kitchen')
  await button(page, 'Facility details').click()
  const dialog = page.getByRole('dialog', { name: 'Facility details' })
  await expect(dialog.getByText('Monday, Thursday')).toBeVisible()
})

test('what did not come can be asked for again', async ({ page, gateway }) => {
  // A failed load must not also claim that there is nothing to find, so both texts are checked
  // before the click.
  const retry = async () => {
    await expect(page.getByText('Something went wrong, data not loaded')).toBeVisible()
    await expect(page.getByText(NO_RESULT)).toBeHidden()
    await button(page, 'Retry').click()
  }
  await gateway.addFault({ call: MENUS, drop: true, times: 1 })
  await page.goto('/menu')
  await retry()
  await menuTile(page, 'The Orangery').click()
  await expect(products(page).first()).toBeVisible()

  // Each fault serves one request, and the reload sends it: first on the list, then on the
  // products, then on a single product. Retry has to bring back the page that was open.
  await gateway.addFault({ call: MENUS, status: 400, times: 1 })
  await page.reload()
  await retry()
  await products(page).first().click()
  await expect(page.getByText('€1.60')).toBeVisible()

  await gateway.addFault({ call: MENUS, status: 400, times: 1 })
  await page.reload()
  await retry()
  await expect(page.getByText('€1.60')).toBeVisible()
})

test('products are there without the list of facilities', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/facilities', status: 500 })
  await page.goto(`/menu/${facility('The Orangery').id}/3329/${dayIn(0)}/products`)
  await expect(products(page).first()).toHaveText('Espresso')
  // The details come from the list that failed, so the button for them has to go while the
  // products stay.
  await expect(button(page, 'Facility details')).toBeHidden()
})

test('a menu with gaps shows what it has', async ({ page, gateway }) => {
  const date = `${dayIn(0)}T00:00:00`
  const { id: facilityId } = facility('The Orangery')
  const item = (name: string, details: object = {}) => ({ menuItemId: name, name, ...details })
  // The three spellings of lunch count as one moment, which is why no choice of moment is offered
  // below. Toast has no category and stands ahead of the sections, and its price of 0 is shown as
  // €0.00, not left out.
  const menuItems = [
    item('Toast', { mealName: 'LUNCH', priceWithTax: 0 }),
    item('Soup', { mealName: 'Lunch', category: 'Warm', priceWithTax: 3.5 }),
    item('Stew', { mealName: 'lunch', category: 'Warm', subCategory: 'Pots' }),
    null,
  ]
  // Of the seven entries three are shown: a and both of b. An id alone does not make a menu
  // unique, since b stands at two facilities. Dropped are the null, the menu of yesterday, the one
  // without a date and the one of a shop that serves no food.
  const body = [
    null,
    { id: 'a', facilityId, name: null, date, menuItems },
    { id: 'b', facilityId, name: 'Second menu', date, menuItems: null },
    { id: 'b', facilityId: facility('Soup Station').id, name: 'Second menu', date, menuItems: null },
    { id: 'c', facilityId, name: 'Of yesterday', date: `${dayIn(-1)}T00:00:00`, menuItems },
    { id: 'd', facilityId, name: 'Of no day', menuItems },
    { id: 'e', facilityId: facility('Gift Shop').id, name: 'Not to eat', date, menuItems },
  ]
  await gateway.addFault({ call: MENUS, status: 200, body })
  await page.goto('/menu')
  await expect(page.getByRole('heading', { name: 'The Orangery' })).toHaveCount(2)
  await expect(menuTile(page, 'Soup Station')).toBeVisible()
  await expect(page.getByText(/^(Of|Not to)/)).toHaveCount(0)

  // Menus a and b both carry the facility's name, and a click on two matches would be refused. The
  // first is a, the one with products.
  await menuTile(page, 'The Orangery').first().click()
  await expect(products(page)).toHaveText(['Toast', 'Soup', 'Stew'])
  await expect(page.getByTestId('tile').first()).toContainText('€0.00')
  await expect(sections(page)).toHaveText(['Warm', 'Pots'])
  await expect(page.getByRole('button', { name: 'Moment' })).toBeHidden()
  await expect(page.locator('[aria-pressed]')).toHaveText(['All', 'Warm'])
})
