/*
 * Checks the paths made for redirect links while the clock stands still.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import {
  getProductDetailsRedirectionPath,
  getRedirectionPathWithSiteIdentifier,
} from './ModuleRedirectPage.helper'

vi.stubGlobal('localStorage', { getItem: () => null })
// Months count from 0, so this is 11 July 2026: the 10th is past and becomes the 11th, the 12th
// stays.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 6, 11, 9) }))
afterEach(() => vi.useRealTimers())

test.each([
  ['2026-07-10', '2026-07-11'],
  ['2026-07-12', '2026-07-12'],
  ['2026-13-01', 'no-date'],
  ['2026-02-30', 'no-date'],
  ['', 'no-date'],
])('a product of the day "%s" opens for "%s"', (date, shown) => {
  // The slash in 'a/b' must be encoded, or it would add a path segment.
  const query = new URLSearchParams({ id: '7', menuId: '3', facilityId: 'a/b', date })
  expect(getProductDetailsRedirectionPath('/order', query)).toBe(`/order/product/a%2Fb/3/${shown}/7`)
})

test('a link to share names site, country and menu', () => {
  const values = { menuId: '718', menuDate: '2023-07-11' }
  expect(getRedirectionPathWithSiteIdentifier('Order', 'site123', 'US', values)).toBe(
    '/module_redirect/US/site123/order?menuId=718&menuDate=2023-07-11',
  )
})
