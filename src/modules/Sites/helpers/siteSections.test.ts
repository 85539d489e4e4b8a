/*
 * Checks how entries are divided into sections and how a limit on the number of sites cuts them.
 */
import { expect, test } from 'vitest'
import type { Geography } from '@/store/types'
import type { Site } from '../types/sitesState'
import { toEntries } from './siteEntries'
import { getSections, takeSites } from './siteSections'

/**
 * Without a country the address holds an empty string, which must not count as a match.
 */
const site = (id: string, country = ''): Site => ({
  id,
  name: id,
  locationtype: 'Site',
  address: { country },
})

const france: Geography = { code: 'FR', name: 'France', regionCode: 'EU' }
const sites = [site('lille', 'France'), site('nowhere'), site('lower', 'france'), site('ghent', 'Belgium')]

/**
 * Maps each title to its site ids, so a section that is left out shows as a missing key.
 */
const namesOf = (sections: ReturnType<typeof getSections>) =>
  Object.fromEntries(sections.map(section => [section.titleKey, section.sites.map(({ id }) => id)]))

// 'closed' was visited but is no longer in the list, so it is ignored. 'lower' has its country in
// lower case and lands among the others.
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

// The sections hold 1, 1 and 2 sites. A count of 2 fills the first two, and 9 is more than there
// are, so all 4 appear.
test('the list grows over the borders of its sections', () => {
  const sections = getSections(toEntries(sites), [{ id: 'ghent' }], france)
  const counts = [0, 1, 2, 9].map(count => takeSites(sections, count).map(({ sites: shown }) => shown.length))
  expect(counts).toEqual([[], [1], [1, 1], [1, 1, 2]])
})
