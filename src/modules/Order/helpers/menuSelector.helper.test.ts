import { afterEach, expect, test, vi } from 'vitest'
import { isComingDay } from './menuSelector.helper'

afterEach(() => vi.useRealTimers().unstubAllEnvs())

// The day before has 25 hours in Prague and 23 in Auckland, as the clocks change.
test.each([
  ['Europe/Prague', '2026-10-25T23:30:00+01:00', '2026-10-25', '2026-10-24'],
  ['Pacific/Auckland', '2026-09-28T00:10:00+13:00', '2026-09-28', '2026-09-27'],
])('in %s at %s a link of %s still counts, and one of %s no more', (zone, now, today, yesterday) => {
  vi.stubEnv('TZ', zone)
  vi.useFakeTimers({ now: new Date(now) })
  expect([today, yesterday, '2027-02-28', '2027-02-29', 'no-date', ''].map(isComingDay)).toEqual([
    true,
    false,
    true,
    false,
    false,
    false,
  ])
})
