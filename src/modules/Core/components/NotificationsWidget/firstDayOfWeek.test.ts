import dayjs from 'dayjs'
import { expect, test } from 'vitest'
import { getStartOfWeek } from './firstDayOfWeek'

test.each([
  ['en-US', '2026-03-01'],
  ['en-GB', '2026-03-02'],
  ['cz-CZ', '2026-03-02'],
  ['keys', '2026-03-01'],
])('with %s the week of a Tuesday begins on %s', (languageCode, day) =>
  expect(getStartOfWeek(languageCode, dayjs('2026-03-03T10:00')).format('YYYY-MM-DD')).toBe(day),
)
