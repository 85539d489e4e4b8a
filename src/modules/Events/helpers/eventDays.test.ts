/*
 * Checks the choice of an event's next day against a fixed today, 2022-11-30, and that months are
 * compared together with their year.
 */
import { expect, test } from 'vitest'
import { findNextEventDate, hasEventForMonth } from './eventDays'

test.each([
  ['the first that is not over', ['2022-11-28', '2022-12-06', '2022-12-09'], '2022-12-06'],
  ['today', ['2022-11-28', '2022-11-30', '2022-12-06'], '2022-11-30'],
  ['the last, once all are over', ['2021-11-16', '2021-11-25'], '2021-11-25'],
  ['none of none', [], undefined],
])('the next day of an event is %s', (_name, days, next) => {
  expect(findNextEventDate(days, '2022-11-30')).toBe(next)
})

test('a month has an event only in its own year', () => {
  // Months count from zero in a `Date`, so 10 is November.
  expect(hasEventForMonth(new Date(2022, 10, 1), ['2022-11-28'])).toBe(true)
  expect(hasEventForMonth(new Date(2023, 10, 1), ['2022-11-28'])).toBe(false)
})
