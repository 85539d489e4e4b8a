/*
 * Checks the order of the rows and the text of their hours, with rules and weekdays given out of
 * order.
 */
import { expect, test } from 'vitest'
import type { OpeningHoursEntry } from '../api/api.types'
import { toOpeningHoursRows } from './toOpeningHoursRows'

/**
 * Frozen, so that sorting the input in place would throw.
 */
const rule = (day: string[], openTime = '', closeTime = '', isOpenAllDay = false): OpeningHoursEntry =>
  Object.freeze({ name: '', day: Object.freeze(day) as string[], openTime, closeTime, isOpenAllDay })

test('rules for every day come first, the others by their earliest weekday', () => {
  const rows = toOpeningHoursRows(
    [
      rule(['Friday', 'Thursday'], '08:30', '20:30', true),
      rule(['Tuesday', 'Saturday', 'Wednesday'], '', '', true),
      rule(['Monday']),
      rule([], '08:30', '23:00'),
    ],
    key => key,
  )
  // Times outweigh `isOpenAllDay`, as the row for Thursday and Friday shows. The rule for Monday
  // has neither and keeps its row without a value.
  expect(rows.map(({ label, value }) => [label, value])).toEqual([
    ['everyday', '08:30-23:00'],
    ['Monday', undefined],
    ['Tuesday, Wednesday, Saturday', 'open all day'],
    ['Thursday, Friday', '08:30-20:30'],
  ])
})
