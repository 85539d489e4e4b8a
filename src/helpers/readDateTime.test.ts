/*
 * Checks how texts become dates and which texts count as none. Expected dates mostly come from the
 * local Date constructor, so the cases hold in whatever zone the tests run. The zone tests set TZ
 * before they build any date.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import { addDays } from './dateTime'
import { readClockTime, readDateTime, readDay } from './readDateTime'

afterEach(() => vi.unstubAllEnvs())

// 12 % 12 is 0, so 12:05 AM becomes 0:05, and PM adds the 12 hours again. In "31/12/2024", month
// 31 rolls over into July 2026, and the changed month gives it away.
test.each([
  ['2024-08-05T14:54:00Z', new Date(Date.UTC(2024, 7, 5, 14, 54))],
  ['2024-08-05', new Date(2024, 7, 5)],
  ['8/5/2024 2:54:07 PM', new Date(2024, 7, 5, 14, 54, 7)],
  ['12/31/2024 12:05 AM', new Date(2024, 11, 31, 0, 5)],
  ['12/31/2024 12:05:00\u202FPM', new Date(2024, 11, 31, 12, 5)],
  ['8/5/2024', new Date(2024, 7, 5)],
  ['31/12/2024', undefined],
  ['0001-01-01T00:00:00', undefined],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('%s', (text, date) => {
  expect(readDateTime(text)).toEqual(date)
})

describe.each(['Pacific/Auckland', 'UTC', 'America/Los_Angeles'])('in %s', zone => {
  // In Auckland this instant is already 12:30 on 1 February, so converting it would give readDay
  // the wrong day.
  const winterEvening = '2024-01-31T23:30:00Z'

  test('days and clock times stay as written, instants move', () => {
    vi.stubEnv('TZ', zone)
    expect(readDay('2024-01-31')).toEqual(new Date(2024, 0, 31))
    expect(readDay(winterEvening)).toEqual(new Date(2024, 0, 31))
    expect(readClockTime(winterEvening)).toEqual(new Date(2024, 0, 31, 23, 30))
    expect(readDateTime(winterEvening)?.toISOString()).toBe('2024-01-31T23:30:00.000Z')
    expect(readDateTime('2024-01-31T23:30:00')).toEqual(new Date(2024, 0, 31, 23, 30))
  })

  test('a day later it is as late as before, also when the clocks change', () => {
    vi.stubEnv('TZ', zone)
    // Adding 24 hours instead of a calendar day would drift to 11:00 or 13:00 when the clocks
    // change.
    for (let day = new Date(2024, 0, 1, 12); day.getFullYear() === 2024; day = addDays(day, 1))
      expect(day.getHours()).toBe(12)
    expect(addDays(new Date(2024, 11, 31, 9, 30), 1)).toEqual(new Date(2025, 0, 1, 9, 30))
  })
})

// "2024-13-45" has the shape of a day, but Date.parse rejects it.
test.each([undefined, null, '', 'soon', '0001-01-01T00:00:00', '0001-01-01', '2024-13-45'])(
  '%s is no day and no time',
  text =>
    expect([readDay(text), readClockTime(text), readDateTime(text)]).toEqual([
      undefined,
      undefined,
      undefined,
    ]),
)
