/*
 * Checks the helpers that read a menu by moment or product, on menus that first pass through
 * readMenu. The main sample has two lunches that differ in case, and a second menu that must stay
 * out of the results.
 */
import { expect, test } from 'vitest'
import { readMenu } from '../api/readMenu'
import { getMenuItem, getMoments, mapItemsPerDaypart, mapToListModel } from './menu'

/**
 * Makes a moment with one section. Dish names double as ids, and the empty category lets a test
 * see that mapToListModel fills in the section's name.
 */
const serve = (name: string, ...dishes: string[]) => ({
  name,
  sections: [
    {
      name: 'Grill',
      items: dishes.map(dish => ({
        id: dish,
        name: dish,
        description: '',
        price: '',
        priceInText: '',
        category: '',
      })),
    },
  ],
})
const menu = readMenu({
  menus: [
    { dayparts: [serve('Lunch', 'Steak', 'Tofu'), serve('Dinner', 'Trout'), serve('LUNCH', 'Steak')] },
    { dayparts: [serve('Supper', 'Soup')] },
  ],
})

test('moments with equal names are one in the list, and the last of them counts on the home page', () => {
  expect(getMoments(menu)).toEqual(['lunch', 'dinner'])
  const items = mapToListModel(menu, 'lunch')
  expect(items.map(({ name, category }) => [name, category])).toEqual([
    ['Steak', 'Grill'],
    ['Tofu', 'Grill'],
    ['Steak', 'Grill'],
  ])
  // Reduces each list to the name of its first dish.
  const perDaypart = [...mapItemsPerDaypart(menu)].map(([moment, [first]]) => [moment, first?.name])
  expect(perDaypart).toEqual([
    ['lunch', 'Steak'],
    ['dinner', 'Trout'],
  ])
})

test('only the first menu of a day counts', () => {
  expect(getMenuItem(menu, 'Trout')?.name).toBe('Trout')
  expect(getMenuItem(menu, 'Soup')).toBeUndefined()
})

test('gaps in an answer are no dishes', () => {
  const section = { name: 'Grill', items: [null, { id: 'Steak', name: 'Steak' }] }
  // The null in front doesn't count as the day's first menu.
  const menu = readMenu({
    menus: [null, { dayparts: [null, { name: 'Lunch', sections: [null, section] }] }] as never,
  })
  expect(mapToListModel(menu, 'lunch').map(({ name }) => name)).toEqual(['Steak'])
})

test.each([null, {}, { menus: null }, { menus: [] }])('%j is a day without a menu', answer =>
  expect(readMenu(answer)).toBeNull(),
)
