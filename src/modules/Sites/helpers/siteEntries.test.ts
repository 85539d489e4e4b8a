import { expect, test } from 'vitest'
import type { Geography } from '@/store/types'
import type { Site } from '../types/sitesState'
import { getSections, takeSites, toEntries } from './siteEntries'

const site = (id: string, country = '', geoCoordinates: Site['geoCoordinates'] = null): Site => ({
  id,
  name: id,
  locationtype: 'Site',
  address: { country, city: 'City', line2: '' },
  geoCoordinates,
})

const france: Geography = { code: 'FR', name: 'France', regionCode: 'EU' }
const sites = [site('lille', 'France'), site('nowhere'), site('lower', 'france'), site('ghent', 'Belgium')]

const namesOf = (sections: ReturnType<typeof getSections>) =>
  Object.fromEntries(sections.map(section => [section.titleKey, section.sites.map(({ id }) => id)]))

test('a visited site of the own country stands in two sections, the last visit first', () => {
  const visited = [{ id: 'ghent' }, { id: 'lille' }, { id: 'closed' }]
  expect(namesOf(getSections(toEntries(sites), visited, france))).toEqual({
    'Recently visited': ['ghent', 'lille'],
    'Sites in your country': ['lille'],
    'All other sites': ['nowhere', 'lower'],
  })
})

test('without visits and a country all sites are the others', () => {
  expect(namesOf(getSections(toEntries(sites), [], undefined))).toEqual({
    'All other sites': ['lille', 'nowhere', 'lower', 'ghent'],
  })
})

test('the nearest sites come first, those without a place on the map last in their order', () => {
  const placed = [
    site('a'),
    site('far', '', { latitude: 10, longitude: 179 }),
    site('b'),
    site('near', '', { latitude: 10, longitude: -179 }),
  ]
  const entries = toEntries(placed, { latitude: 10, longitude: -178 })
  expect(entries.map(({ id }) => id)).toEqual(['near', 'far', 'a', 'b'])
  expect(entries[0]?.strAddress).toBe('City')
})

test('the list grows over the borders of its sections', () => {
  const sections = getSections(toEntries(sites), [{ id: 'ghent' }], france)
  const counts = [0, 1, 2, 9].map(count => takeSites(sections, count).map(({ sites: shown }) => shown.length))
  expect(counts).toEqual([[], [1], [1, 1], [1, 1, 2]])
})
