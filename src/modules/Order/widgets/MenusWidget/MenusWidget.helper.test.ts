/*
 * Checks the order of four menus: those without visits keep their order after the visited ones,
 * and equal counts follow the order of the visits.
 */
import { expect, test } from 'vitest'
import { sortFacilitiesByMenuTypeAndVisits } from './MenusWidget.helper'

const items = ['A', 'B', 'C', 'D'].map(id => ({
  id: `facility_${id}`,
  facilityTitle: '',
  menu: { id, facilityId: 'facility', name: '', date: '', menuItems: [] },
}))

// In the last row the absent menu takes place 0, D and C take 1 and 2, and A and B share 3.
test.each([
  [{}, 'ABCD'],
  [{ A: 1, C: 5, D: 5 }, 'CDAB'],
  [{ D: 5, C: 5, 'of another day': 9 }, 'DCAB'],
])('after the visits %j the menus stand in the order %s', (counts, order) => {
  const visits = Object.entries(counts).map(([menuId, visits]) => ({ menuId, visits }))
  const sorted = sortFacilitiesByMenuTypeAndVisits(items, visits)
  expect(sorted.map(({ menu }) => menu.id).join('')).toBe(order)
})
