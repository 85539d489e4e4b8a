/*
 * Checks how `readChoice` turns the chosen date into query arguments, against a fixed today so
 * that the clock has no influence.
 */
import { expect, test } from 'vitest'
import { readChoice } from './filterChoice'

const today = '2024-03-05'

// Today counts as future, because the day is compared with `>=`.
test.each([
  ['events to come', 'future', { future: true, hasDay: false }],
  ['past events', 'past', { future: false, hasDay: false }],
  ['today', '2024-03-05', { future: true, hasDay: true }],
  ['yesterday', '2024-03-04', { future: false, hasDay: true }],
])('the choice of %s', (_name, date, choice) =>
  expect(readChoice({ filter_date: { [date]: true } }, today)).toMatchObject(choice),
)

test('a reset, which names no date, means events to come', () =>
  expect(readChoice({ filter_preferences: {} }, today)).toEqual({
    future: true,
    hasDay: false,
    preferredevents: false,
  }))
