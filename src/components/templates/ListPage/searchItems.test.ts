/*
 * Checks the word search on texts that are prepared once for all cases, as `searchItems` expects
 * them: one text per item, at the same index.
 */
import { expect, test } from 'vitest'
import { getSearchText, searchItems } from './searchItems'

const items = [
  { title: 'Café Müller', place: 'North wing', seats: 40 },
  { title: 'Canteen', place: null, seats: 300 },
  { title: 'Coffee corner', place: 'South wing', seats: 8 },
]
/**
 * Numbers, null and unknown fields add no text, which is why '40' finds nothing below.
 */
const texts = items.map(item => getSearchText(item, ['title', 'place', 'seats', 'unknown']))

// Accents count, so 'cafe' misses 'Café'. The double space in 'c  wing' gives an empty word, which
// is part of any text and excludes nothing.
test.each([
  ['wing café', ['Café Müller']],
  ['COFFEE', ['Coffee corner']],
  ['c  wing', ['Café Müller', 'Coffee corner']],
  ['cafe', []],
  ['40', []],
  ['', ['Café Müller', 'Canteen', 'Coffee corner']],
])('"%s" finds %j', (searchString, titles) => {
  expect(searchItems(items, texts, searchString).map(({ title }) => title)).toEqual(titles)
})

test('a limited search stops at the first matches', () => {
  expect(searchItems(items, texts, 'c', 2)).toEqual(items.slice(0, 2))
})
