/*
 * Checks where the week begins for several language codes, seen from Tuesday, 3 March 2026.
 */
import { expect, test } from 'vitest'
import { toIsoDateString } from '@/helpers/dateTime'
import { getStartOfWeek } from './firstDayOfWeek'

test.each([
  ['en-US', '2026-03-01'],
  ['en-GB', '2026-03-02'],
  ['cz-CZ', '2026-03-02'],
  ['keys', '2026-03-01'],
])('with %s the week of a Tuesday begins on %s', (languageCode, day) =>
  expect(toIsoDateString(getStartOfWeek(languageCode, new Date('2026-03-03T10:00')))).toBe(day),
)
