/*
 * Checks `changeScheduleDate` against a table of a name, a change, the date before and the date
 * after. The dates before have 37 seconds, which must be gone afterwards, even when the chosen
 * time is empty.
 */
import { expect, test } from 'vitest'
import { changeScheduleDate, type ScheduleChange } from './scheduleDate'

// The day cases fail if day and month are set one after the other: day 31 set in April rolls over
// to 1 May.
test.each<[string, ScheduleChange, string, string]>([
  ['a longer month', { day: new Date(2024, 4, 31) }, '2024-04-10T10:00:37', '2024-05-31T10:00:00'],
  ['a leap day', { day: new Date(2024, 1, 29) }, '2023-12-31T10:00:37', '2024-02-29T10:00:00'],
  ['a time', { time: '07:05' }, '2024-04-10T10:00:37', '2024-04-10T07:05:00'],
  ['an empty time', { time: '' }, '2024-04-10T10:00:37', '2024-04-10T10:00:00'],
])('%s is taken over as chosen', (_name, change, before, after) =>
  expect(changeScheduleDate(new Date(before), change)).toEqual(new Date(after)),
)
