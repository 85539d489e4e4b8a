/*
 * Checks both formats of a received time, which differ in their separator.
 */
import { expect, test } from 'vitest'
import { formatMoment, formatReceivedTime } from './formatMoment'

// Year 1, unreadable text and a missing time all give an empty text.
test.each([
  ['9/25/2023 7:02:00 PM', 'Mon, 09/25/2023 - 07:02 PM', 'Mon, 09/25/2023, 07:02 PM'],
  ['0001-01-01T00:00:00', '', ''],
  ['soon', '', ''],
  [undefined, '', ''],
])('%s', (time, moment, received) => {
  expect(formatMoment(time, 'en-US')).toBe(moment)
  expect(formatReceivedTime(time, 'en-US')).toBe(received)
})
