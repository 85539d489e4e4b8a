/*
 * Checks the order and the address text that toEntries produces.
 */
import { expect, test } from 'vitest'
import type { Site } from '../types/sitesState'
import { toEntries } from './siteEntries'

const site = (id: string, longitude?: number): Site => ({
  id,
  name: id,
  locationtype: 'Site',
  address: { country: 'France', city: 'Lille', line2: '' },
  geoCoordinates: longitude === undefined ? null : { latitude: 10, longitude },
})

// From longitude -178, 'near' is 1 degree away and 'far' only 3, because the way leads over the
// 180th meridian. The empty `line2` must leave no stray comma in the address.
test('the nearest sites come first, those without a place on the map last in their order', () => {
  const sites = [site('a'), site('far', 179), site('b'), site('near', -179)]
  const entries = toEntries(sites, { latitude: 10, longitude: -178 })
  expect(entries.map(({ id }) => id)).toEqual(['near', 'far', 'a', 'b'])
  expect(entries[0]?.strAddress).toBe('Lille,France')
})
