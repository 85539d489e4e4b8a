/*
 * Checks page addresses in both directions: a built URL must match the route and give back the
 * navigation item and the page's id, and a parent must lead to the right path.
 */
import { expect, test } from 'vitest'
import { matchRoute } from '@/helpers/routing/matchRoute'
import { childrenPageDetailPath } from '../config'
import { getChildrenPageUrl, getParentPageUrl, readPageId } from './pageAddress'

// "Anti-idling" contains the id mark itself, so "Anti-idling-id4d2a" gives "4d2a" only if the last
// mark counts. The other names hold characters that would split or end the path unless encoded.
test.each([
  ['Safety', 'Fire drill', '/content_page/Safety/Fire%20drill-id4d2a'],
  ['What?', 'Q&A / Summer', '/content_page/What%3F/Q%26A%20%2F%20Summer-id4d2a'],
  ['100% safe', 'Anti-idling', '/content_page/100%25%20safe/Anti-idling-id4d2a'],
  ['A/B', '', '/content_page/A%2FB/-id4d2a'],
])('below "%s", "%s" has an address that leads to it', (navItemName, name, address) => {
  expect(getChildrenPageUrl(navItemName, { id: '4d2a', name })).toBe(address)
  const params = matchRoute({ path: childrenPageDetailPath, isExact: true }, address)?.params
  expect(params?.navItemName).toBe(navItemName)
  expect(readPageId(params?.titleAndId ?? '')).toBe('4d2a')
})

test.each([
  ['the root page', { id: 'root', name: 'Welcome' }, '/content_page/Safety'],
  ['another page', { id: '7c', name: 'Drills' }, '/content_page/Safety/Drills-id7c'],
  ['no page', null, undefined],
  ['no page either', {}, undefined],
])('the way up leads to %s', (_, parent, address) => {
  expect(getParentPageUrl('Safety', { parent }, 'root')).toBe(address)
})
