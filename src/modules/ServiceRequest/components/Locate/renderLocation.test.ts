/*
 * Tests how a location becomes a tile and how tiles are spread over sections. The first table
 * checks the buttons and what a press on the tile itself does. The other tests check which
 * sections appear and which tiles their filters let through.
 */
import { expect, test, vi } from 'vitest'
import type { LocationItem } from '../../types/location'
import { renderLocationItem } from './renderLocationItem'
import { renderLocationSections } from './renderLocationSections'

/**
 * Returns the key, so the expected texts are translation keys.
 */
const label = (key: string) => key
const paris: LocationItem = { id: '1', name: 'Paris', title: 'Paris,France', level: 2, hasChildren: true }
const SELECT = 'Ref: Select'
const NAVIGATE = 'Ref: Navigate'

// After the name come the changed details, the lowest selectable level, the expected buttons in
// order and the callback that a press runs. In the first row, level 2 is above 3 and there are
// children, so the location can only be opened.
test.each([
  ['too high up', { level: 2, hasChildren: true }, 3, [NAVIGATE], 'browse'],
  ['too high up, with nothing inside', { level: 2, hasChildren: false }, 3, [SELECT], 'choose'],
  ['deep enough', { level: 3, hasChildren: true }, 3, [SELECT, NAVIGATE], 'choose'],
  ['high up where that is allowed', { level: 2, hasChildren: true }, 2, [SELECT, NAVIGATE], 'choose'],
  ['of no known level', { level: undefined, hasChildren: undefined }, 3, [], undefined],
])('a location %s', (_, details, lowestLevel, actions, byTap) => {
  const choose = vi.fn()
  const browse = vi.fn()
  const tile = renderLocationItem({ ...paris, ...details }, lowestLevel, choose, browse, label)
  expect(tile).toMatchObject({ title: 'Paris', belowTitle: 'France' })
  expect(tile.actions.map(({ name }) => name)).toEqual(actions)
  tile.onClick?.()
  expect({ choose: choose.mock.calls.length, browse: browse.mock.calls.length }).toEqual({
    choose: Number(byTap === 'choose'),
    browse: Number(byTap === 'browse'),
  })
})

const toTile = (location: LocationItem) => renderLocationItem(location, 1, vi.fn(), vi.fn(), label)
const tile = toTile(paris)
/**
 * Same level as `tile`, so only the id tells them apart.
 */
const other = toTile({ ...paris, id: '2' })
const OWN = ['Ref: Selected Location', 'Ref: Preferred Location']
const LEVELS = ['Ref: Building', 'Ref: Floor', 'Ref: Aisle', 'Ref: Room']

test.each([
  ['at the top', undefined, undefined, '', [], ['Ref: Building']],
  ['with own places', tile, tile, '', [], [...OWN, 'Ref: Building']],
  ['with own places and a search', tile, tile, 'x', [], [...OWN, ...LEVELS]],
  ['inside a building', tile, tile, '', [paris], [OWN[0], ...LEVELS]],
])('the sections %s', (_, selected, preferred, searchText, browsePath, titles) => {
  const sections = renderLocationSections(label, selected, preferred, searchText, browsePath)
  expect(sections.map(({ title }) => title)).toEqual(titles)
})

// Both tiles have level 2. The building section is empty, and the floor section keeps `other`
// alone because `tile` already stands in the section for the selected location.
test('a chosen or preferred location stands in its own section alone', () => {
  const sections = renderLocationSections(label, tile, undefined, 'x', [])
  expect(sections.map(({ filter }) => filter([tile, other]))).toEqual([[tile], [], [other], [], []])
})
