/*
 * Checks how prices read, which type of menu a site has and which side its links lead to.
 */
import { expect, test } from 'vitest'
import { MenuType } from '../types/menuSelector.types'
import { getFacilityMenuPath, getMenuType, getPrice, isOnMenuSide } from './order.helper'

const MENU = 'Food.Menu'
const ORDER = 'Food.Order'
const service = (name: string, isEnabled = true) => ({
  name,
  setupOptions: [],
  navigation: { isEnabled, orderIndex: 0, name },
})

// Zero is a price, unlike undefined. Neither '' nor "EURO" is a valid currency code, so the plain
// number is left, in the locale's style: "12,00" for German.
test.each([
  [0, 'en-US', 'EUR', '€0.00'],
  [3.5, 'keys', 'EUR', '€3.50'],
  [12, 'en-GB', '', '12.00'],
  [12, 'de-DE', 'EURO', '12,00'],
  [undefined, 'en-GB', 'EUR', ''],
])('%j in %s and %j reads %j', (value, languageCode, currency, text) =>
  expect(getPrice(value, languageCode, currency)).toBe(text),
)

test.each([
  [[MENU, ORDER], true, MenuType.NonOrderable],
  [[MENU, ORDER], false, MenuType.Orderable],
  [[MENU], false, MenuType.NonOrderable],
  [[ORDER], true, MenuType.All],
])('with %j, from the read-only side or not (%j), the type is %i', (names, isMenuEntry, type) => {
  const services = names.map(name => service(name))
  expect(getMenuType(services, isMenuEntry)).toBe(type)
  // Adds the missing services with their navigation disabled; the type must stay the same, as if
  // they weren't listed.
  const others = [MENU, ORDER].filter(name => !names.includes(name)).map(name => service(name, false))
  expect(getMenuType([...services, ...others], isMenuEntry)).toBe(type)
})

// All the services are disabled here, because the side depends only on which are listed. With just
// the order service, even a wish for the read-only side gives false.
test.each([
  [[MENU, ORDER], true, true],
  [[MENU, ORDER], false, false],
  [[ORDER], true, false],
  [[MENU], false, true],
])('with %j, what wants the read-only side (%j) gets it: %j', (names, isWanted, isGiven) =>
  expect(
    isOnMenuSide(
      names.map(name => service(name, false)),
      isWanted,
    ),
  ).toBe(isGiven),
)

test('each side has its own paths', () => {
  // The menu's id is the first argument but comes second in the path, after the facility's.
  expect(getFacilityMenuPath('3329', 'f1', '2024-07-23', true)).toBe('/menu/f1/3329/2024-07-23/products')
  expect(getFacilityMenuPath('3329', 'f1', '2024-07-23', false)).toBe('/order/f1/3329/2024-07-23/products')
})
