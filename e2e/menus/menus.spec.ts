/*
 * Follows a user from the list of restaurants to a menu and its dishes, by day, moment, category
 * and search, and through failed calls. Most tests enter by openMenu and then compare the headings
 * of the tiles with the expected dishes, in order. The gateway serves its own menus unless a test
 * adds a fault, which must be done before the step that loads the menu.
 */
import type { Page } from '@playwright/test'
import { facilities } from '@/modules/Facilities/mocks/bodies'
import { addDays, formatDate } from '../../src/helpers/dateTime'
import { pickDay } from '../support/pickDay'
import { expect, test } from '../support/test'

const MENU = 'GET /v3/facilities/*/menu'

const dishes = (page: Page) => page.getByTestId('tile').getByRole('heading')
/**
 * Names are matched exactly, as Playwright otherwise accepts any part of a name in either case.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })
const restaurant = (page: Page, name: string) => page.getByRole('group', { name })
const goBack = (page: Page) => button(page, 'Return to the previous page').click()

async function openMenu(page: Page, name = 'The Orangery') {
  await page.goto('/shop')
  await restaurant(page, name).getByRole('link', { name: 'Continue' }).click()
}

const lunch = ['Cheese and pickle', 'Roast chicken', 'Hummus and pepper']

test.describe('on a wide screen', () => {
  test.use({ viewport: { width: 1280, height: 800 } })

  test('a user reads what is served, by day, moment and category', async ({ page }) => {
    await openMenu(page)
    await expect(dishes(page)).toHaveText(lunch)
    await expect(button(page, 'Lunch')).toHaveAttribute('aria-pressed', 'true')

    await button(page, 'Dinner').click()
    await page.getByRole('button', { name: 'Category' }).click()
    await page.getByRole('option', { name: 'Main dishes' }).click()
    await expect(dishes(page).first()).toHaveText('Lentil stew')

    await button(page, 'Tomorrow').click()
    await expect(dishes(page)).toHaveText(lunch)
    await expect(page.getByRole('main').getByText('Tomorrow')).toHaveCount(2)
    // Tomorrow has no dinner, so the page falls back to lunch although the user had chosen Dinner,
    // and the category no longer narrows the list.
    await expect(button(page, 'Dinner')).toBeHidden()
  })

  test('another day begins with its first meal, unless the user has chosen one', async ({
    page,
    gateway,
  }) => {
    // Sets the answer to the next menu call. Each moment has one dish with the moment's own name,
    // so the dish on the page tells which moment is shown.
    const serve = (...names: string[]) => {
      const dayparts = names.map(name => ({
        name,
        sections: [{ name: 'Warm', items: [{ id: name, name }] }],
      }))
      return gateway.addFault({
        call: MENU,
        status: 200,
        body: { menus: [{ id: 'a', name: 'Menu', dayparts }] },
        times: 1,
      })
    }
    await serve('Lunch', 'Dinner')
    await openMenu(page)
    await expect(dishes(page)).toHaveText(['Lunch'])
    await serve('Breakfast', 'Lunch', 'Dinner')
    await button(page, 'Tomorrow').click()
    // Lunch was shown before but not chosen by the user, so the new day opens with its own first
    // meal.
    await expect(dishes(page)).toHaveText(['Breakfast'])

    await button(page, 'Dinner').click()
    // No third answer is set. Today's menu must still be the one served first, as the gateway's
    // own dinner would show Tomato soup.
    await button(page, 'Today').click()
    await expect(dishes(page)).toHaveText(['Dinner'])
  })

  test('another moment begins with all its categories', async ({ page }) => {
    await openMenu(page)
    const category = page.getByRole('button', { name: 'Category' })
    await category.click()
    await page.getByRole('option', { name: 'Fruit' }).click()
    await expect(dishes(page)).toHaveText(['Apple', 'Banana', 'Orange'])
    await button(page, 'Dinner').click()
    // Dinner shows its dishes only if the choice of Fruit has been given up.
    await expect(category).toHaveText('All')
    await expect(dishes(page)).toHaveText(['Tomato soup'])
  })
})

test('a user searches a menu and opens a dish, and finds the menu as it was', async ({ page }) => {
  await openMenu(page)
  await button(page, 'Tomorrow').click()
  // Neither case nor order matters, and part of a word is enough: 'pot' and 'salad' both occur in
  // 'Potato salad'.
  await page.getByRole('searchbox', { name: 'Search items' }).fill('SALAD pot')
  await expect(dishes(page)).toHaveText(['Potato salad'])
  await expect(page.getByTestId('tile')).toContainText('€5.22')

  await dishes(page).click()
  await expect(page.getByRole('heading', { name: 'Potato salad' })).toBeVisible()
  await expect(page.getByText('EUR5.22')).toBeVisible()
  await goBack(page)
  await expect(button(page, 'Tomorrow')).toHaveAttribute('aria-pressed', 'true')
  // The day is kept on the way back, but the search is not: the whole of lunch is listed again.
  await expect(dishes(page)).toHaveText(lunch)
})

test('a user reads when a restaurant is open, from the list and from its menu', async ({ page }) => {
  await page.goto('/shop')
  await restaurant(page, 'Garden Kitchen').getByRole('button', { name: 'View details' }).click()
  const dialog = page.getByRole('dialog', { name: 'Facility details' })
  // Days with the same hours share one line, so a single item is expected.
  await expect(dialog.getByRole('listitem')).toHaveText('Monday, Thursday 12:00-14:00')
  await button(page, 'Close').click()
  await restaurant(page, 'Garden Kitchen').getByRole('link', { name: 'Continue' }).click()
  await button(page, 'Facility details').click()
  await expect(dialog.getByText('Vegetables from the rooftop garden.')).toBeVisible()
})

test('a menu that did not come can be asked for again; a day without one is no failure', async ({
  page,
  gateway,
}) => {
  await gateway.addFault({ call: MENU, status: 400, times: 1 })
  await openMenu(page)
  await button(page, 'Retry').click()
  await expect(dishes(page)).toHaveText(lunch)

  // This restaurant has no menu for the day, which must read as an empty result and not offer a
  // failure.
  await openMenu(page, 'Soup Station')
  await expect(page.getByText('Your selection did not return any result.')).toBeVisible()
})

test('restaurants are there without their pictures, and can be asked for again', async ({
  page,
  gateway,
}) => {
  // Pictures fail throughout, while the list fails once and comes with Retry.
  await gateway.addFault({ call: 'GET /v1/images', drop: true })
  await gateway.addFault({ call: 'GET /v1/menu/facility/list', drop: true, times: 1 })
  // An unknown address below the shop leads to the list of restaurants.
  await page.goto('/shop/no-such-page')
  await expect(page).toHaveURL('/shop')
  await button(page, 'Retry').click()
  await expect(restaurant(page, 'The Orangery')).toBeVisible()
})

test('a menu is there although the list of restaurants meets a server error', async ({ page, gateway }) => {
  await gateway.addFault({ call: 'GET /v1/menu/facility/list', status: 500 })
  // Opened by its address, so that the menu can't rely on a list loaded earlier.
  await page.goto(`/shop/${facilities.facilities[0]!.id}/products`)
  await expect(dishes(page)).toHaveText(lunch)
  await expect.poll(() => gateway.callsOf('GET /v1/menu/facility/list')).toHaveLength(1)
})

test('a dish that is no longer on the menu leads to the restaurants, and back to where the user was', async ({
  page,
  gateway,
}) => {
  await page.goto('/services')
  await openMenu(page)
  await expect(dishes(page)).toHaveText(lunch)
  // '…/products' becomes '…/no-such-dish/2026-01-01', the address of a dish in the same restaurant
  // that isn't on the menu.
  const address = page.url().replace('products', 'no-such-dish/2026-01-01')

  // Added only after the menu has loaded, so that it hits the call made by the dish's page.
  await gateway.addFault({ call: MENU, status: 400, times: 1 })
  await page.goto(address)
  await button(page, 'Retry').click()
  await expect(page).toHaveURL('/shop')
  await expect(restaurant(page, 'The Orangery')).toBeVisible()
  // One step back reaches the menu, so the address of the missing dish must have been replaced in
  // the history. Otherwise the user would be sent to the restaurants again.
  await page.goBack()
  await expect(page).toHaveURL(/products$/)
})

test('a day of the calendar is written in the user’s way', async ({ page }) => {
  await openMenu(page)
  // Today and tomorrow have buttons of their own; three days ahead needs the calendar.
  const inThreeDays = addDays(new Date(), 3)
  await button(page, 'Calendar').click()
  await pickDay(page.getByRole('dialog'), inThreeDays)

  // Uses the app's own formatDate, so this checks where the date appears and in which language,
  // not how it is formatted.
  const day = formatDate(inThreeDays, 'en-GB')
  await expect(page.getByRole('button', { name: day })).toBeVisible()
  await expect(page.getByRole('paragraph').filter({ hasText: day })).toBeVisible()
  await expect(dishes(page)).toHaveText(lunch)
})
