/*
 * Checks that dates keep the day and clock time of their text in time zones on both sides of UTC,
 * and that offsets and catalogue formats come out right.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import {
  formatDate,
  formatDateTime,
  formatDayBoundary,
  toIsoDateString,
  toIsoTimeWithOffset,
  toLocalDate,
} from './dateTime'

/**
 * Reads local fields only, so the result shows what a clock in the stubbed zone would.
 */
const clockOf = (date: Date) => `${toIsoDateString(date)} ${date.toTimeString().slice(0, 8)}`

afterEach(() => vi.unstubAllEnvs())

// 20:00:44Z on 16 December is already the 17th in Auckland, yet the 16th is expected there too.
describe.each(['Pacific/Auckland', 'Europe/Prague', 'America/Los_Angeles'])('in %s', zone => {
  test.each([
    ['2024-03-05', false, '2024-03-05 00:00:00'],
    ['2022-12-16T20:00:44Z', false, '2022-12-16 00:00:00'],
    ['2022-12-16T20:00:44Z', true, '2022-12-16 20:00:44'],
    ['2022-12-16T20:00:44.123+05:00', true, '2022-12-16 20:00:44'],
    ['2022-12-16T20:00', true, '2022-12-16 20:00:00'],
    ['2022-12-16 20:00', true, '2022-12-16 20:00:00'],
    ['2022-12-16', true, '2022-12-16 00:00:00'],
  ])('%s is read as the wall clock shows it', (text, withTime, expected) => {
    vi.stubEnv('TZ', zone)
    expect(clockOf(toLocalDate(text, withTime))).toBe(expected)
  })

  test('a day stays that day', () => {
    vi.stubEnv('TZ', zone)
    expect(formatDate('2024-03-05', 'en-US')).toBe('Tue, 03/05/2024')
    const day = new Date(2024, 2, 5, 15, 30)
    expect(clockOf(toLocalDate(day))).toBe('2024-03-05 00:00:00')
    expect(formatDayBoundary(day, true)).toBe('2024-03-05T23:59:59.999Z')
    // The call changes the date passed to it, so the order of these checks matters: the next one
    // starts from 23:59.
    expect(day.getHours()).toBe(23)
    expect(formatDayBoundary(day, false)).toBe('2024-03-05T00:00:00.000Z')
  })
})

// In St. John's the offset is -210 minutes: the sign is written apart, and 210 splits into 3 hours
// and 30 minutes.
test.each([
  ['Pacific/Auckland', '2024-03-06T03:05:09+13:00'],
  ['Asia/Kolkata', '2024-03-05T19:35:09+05:30'],
  ['UTC', '2024-03-05T14:05:09+00:00'],
  ['America/St_Johns', '2024-03-05T10:35:09-03:30'],
])('a moment in %s is written with its offset', (zone, expected) => {
  vi.stubEnv('TZ', zone)
  expect(toIsoTimeWithOffset(new Date('2024-03-05T14:05:09Z'))).toBe(expected)
})

// "_" stands for a no-break space, which would be invisible here.
test.each([
  ['keys', 'Tue, 03/05/2024, 02:30 PM'],
  ['en-GB', 'Tue, 05/03/2024, 14:30'],
  ['cz-CZ', 'út 05._03._2024 14:30'],
  ['he-IL', 'יום_ג׳, 05.03.2024, 14:30'],
])('the catalogue %s has its own way to write dates, and to break them', (code, expected) =>
  expect(formatDateTime(new Date(2024, 2, 5, 14, 30), code).replaceAll('\u00a0', '_')).toBe(expected),
)
