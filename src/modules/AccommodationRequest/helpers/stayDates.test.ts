/*
 * Tests the rules for stay dates with a fixed clock, in one time zone ahead of UTC and one behind
 * it. A calculation that used UTC days instead of local ones would give a wrong day in one of
 * them.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { readDay } from '@/helpers/readDateTime'
import { changeStay, fromTodayOn, getNextNight } from './stayDates'

/**
 * Months count from 0, so this is 25 September 2023, 15:00:07 and 59 milliseconds.
 */
const NOW = [2023, 8, 25, 15, 0, 7, 59] as const
/**
 * Prints local time, with the milliseconds unpadded: `NOW` gives "25.9. 15:00:07.59".
 */
const show = (date: Date) =>
  `${date.getDate()}.${date.getMonth() + 1}. ${date.toTimeString().slice(0, 8)}.${date.getMilliseconds()}`

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
})

describe.each(['Pacific/Auckland', 'America/Los_Angeles'])('in %s', zone => {
  // The zone must be set first, as `new Date(...NOW)` reads its parts as local time.
  beforeEach(() => {
    vi.stubEnv('TZ', zone)
    vi.useFakeTimers({ now: new Date(...NOW) })
  })

  // Noon keeps the arrival's milliseconds, hence ".59" in the departure. The second case crosses
  // the end of the year.
  test('a stay first begins now and ends tomorrow at noon', () => {
    const { arrivalDate, departureDate } = getNextNight()
    expect([show(arrivalDate), show(departureDate)]).toEqual(['25.9. 15:00:07.59', '26.9. 12:00:00.59'])
    expect(show(getNextNight(new Date(2023, 11, 31, 9)).departureDate)).toBe('1.1. 12:00:00.0')
  })

  // The stay from the 24th at 18:00 keeps its time but moves to the 25th. Its departure was on the
  // 25th too, so it moves on to noon on the 26th. A stay that began today at 00:05 is returned as
  // the same object, although that time has gone by.
  test('what was entered yesterday is for today', () => {
    const yesterday = getNextNight(new Date(2023, 8, 24, 18))
    const { arrivalDate, departureDate } = fromTodayOn(yesterday)
    expect([show(arrivalDate), show(departureDate)]).toEqual(['25.9. 18:00:00.0', '26.9. 12:00:00.0'])
    const today = getNextNight(new Date(2023, 8, 25, 0, 5))
    expect(fromTodayOn(today)).toBe(today)
  })

  // Each row has the picked value, then the expected arrival and departure. The stay starts as
  // 26.9. 09:30:44 to 28.9. 10:15:20. A picked date loses its seconds, while an untouched one
  // keeps them.
  test.each([
    ['another day keeps the time', 'arrival', '2023-10-31', '31.10. 09:30:00.0', '1.11. 12:00:00.0'],
    ['a day before the departure leaves it', 'arrival', '2023-09-27', '27.9. 09:30:00.0', '28.9. 10:15:20.0'],
    ['the day of the departure moves it', 'arrival', '2023-09-28', '28.9. 09:30:00.0', '29.9. 12:00:00.0'],
    ['today, at a time gone by, is now', 'arrival', '2023-09-25', '25.9. 15:00:07.59', '28.9. 10:15:20.0'],
    ['a time keeps the day', 'arrival', '18:05', '26.9. 18:05:00.0', '28.9. 10:15:20.0'],
    ['a departure leaves the arrival', 'departure', '2023-10-02', '26.9. 09:30:44.0', '2.10. 10:15:00.0'],
    ['a time of departure keeps its day', 'departure', '07:00', '26.9. 09:30:44.0', '28.9. 07:00:00.0'],
  ] as const)('%s', (_what, type, picked, arrival, departure) => {
    const stay = {
      arrivalDate: new Date(2023, 8, 26, 9, 30, 44),
      departureDate: new Date(2023, 8, 28, 10, 15, 20),
    }
    // Days are passed as a `Date` and times such as "18:05" as a string, the two forms
    // `changeStay` accepts.
    const changed = changeStay(stay, type, readDay(picked) ?? picked)
    expect([show(changed.arrivalDate), show(changed.departureDate)]).toEqual([arrival, departure])
  })
})
