/*
 * Checks which page is chosen for a type of facility and the services of its site.
 */
import { expect, test } from 'vitest'
import { FacilityType } from '../types/types'
import { getOfferingPath } from './offering'

const { FoodNonRetail, FoodRetail, ConferenceCatering, Undefined } = FacilityType

// A row holds the test's name, the type, the services and the expected path. The first three take
// one service after the other away from the same type. The fourth has the services of the first,
// so the type alone makes the difference.
test.each<[string, FacilityType, string[], string]>([
  ['the menus of the site', FoodNonRetail, ['Food.Menus', 'Food.Menu', 'Food.Order'], '/shop'],
  ['menus to look at', FoodNonRetail, ['Food.Menu', 'Food.Order'], '/menu'],
  ['orders, where there are no menus', FoodNonRetail, ['Food.Order'], '/order'],
  ['orders', FoodRetail, ['Food.Menus', 'Food.Menu', 'Food.Order'], '/order'],
  ['orders, for catering', ConferenceCatering, ['Food.Order'], '/order'],
  ['orders, for a type that nobody knows', Undefined, ['Food.Order'], '/order'],
  ['menus, where nothing can be ordered', FoodRetail, ['Food.Menu'], '/menu'],
])('an offering is found among %s', (_, facilityType, names, path) => {
  const services = names.map(name => ({ name }))
  expect(getOfferingPath({ facilityId: 'F1', facilityType, services })).toBe(path)
})
