/*
 * Checks which chosen days are still accepted and how days are named. Today is a fixed date, so
 * the results don't depend on the clock, and `label` returns its key, so no translations are
 * needed.
 */
import { expect, test } from 'vitest'
import { getDateFilter, getChosenDay, getDayName } from './dayFilter'

const label = (key: string) => key

const today = '2026-10-24'

// In much of Europe, daylight saving time ends in the following night.
test.each([
  ['2026-10-24', '2026-10-24'],
  ['2026-11-03', '2026-11-03'],
  ['2026-11-04', '2026-10-24'],
  ['2026-10-23', '2026-10-24'],
  ['no day', '2026-10-24'],
])('of the chosen day %s becomes %s', (chosen, day) =>
  expect(getChosenDay({ filter_date: { [chosen]: true } }, today)).toBe(day),
)

test('a day is called by its name, or written in the user’s language', () => {
  const days = ['2026-10-24', '2026-10-25', '2026-10-26']
  expect(days.map(day => getDayName(day, today, label, 'en-GB'))).toEqual([
    'today',
    'tomorrow',
    'Mon, 26/10/2026',
  ])
  const { options, maxDate } = getDateFilter(today, label)
  expect(options).toMatchObject([{ value: days[0] }, { value: days[1] }])
  // `Date` counts months from 0, so this is 3 November, ten days after today.
  expect(maxDate).toEqual(new Date(2026, 10, 3))
})
