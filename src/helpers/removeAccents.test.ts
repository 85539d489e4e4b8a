/*
 * Checks that Latin letters lose their marks, while "й", which NFD also splits, comes back whole.
 */
import { expect, test } from 'vitest'
import { removeAccents } from './removeAccents'

test.each([
  ['Café Zürich', 'Cafe Zurich'],
  ['Phòng ngủ', 'Phong ngu'],
  ['Район', 'Район'],
  ['부산 パリ', '부산 パリ'],
])('the search for "%s" looks for "%s"', (typed, searched) => {
  expect(removeAccents(typed)).toBe(searched)
})
