import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { readChoice } from './filterChoice'

beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 2, 5, 23) }))
afterEach(() => void vi.useRealTimers())

test.each([
  ['events to come', 'future', { future: true, hasDay: false }],
  ['past events', 'past', { future: false, hasDay: false }],
  ['today', '2024-03-05', { future: true, hasDay: true }],
  ['yesterday', '2024-03-04', { future: false, hasDay: true }],
])('the choice of %s', (_name, date, choice) =>
  expect(readChoice({ filter_date: { [date]: true } })).toMatchObject(choice),
)

test('a reset, which names no date, means events to come', () =>
  expect(readChoice({ filter_preferences: {} })).toEqual({
    future: true,
    hasDay: false,
    preferredevents: false,
  }))
