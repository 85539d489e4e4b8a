/*
 * Checks that the period filter splits stays at the start of today, whatever the device's time
 * zone.
 */
import { afterEach, describe, expect, test, vi } from 'vitest'
import type { Stay } from '../../types/stay'
import { createPeriodFilter } from './periodFilter'

/**
 * The ids repeat the departures, so the results read as dates. The empty departure must appear in
 * neither period.
 */
const stays = ['2024-02-29T23:59:59', '2024-03-01T00:00:00', '2024-06-01T10:00:00', ''].map(
  departureDateLocal => ({ id: departureDateLocal, departureDateLocal }) as Stay,
)

afterEach(() => vi.unstubAllEnvs())

describe.each(['Pacific/Auckland', 'America/Los_Angeles'])('in %s', zone => {
  test.each([
    [['current_future'], ['2024-03-01T00:00:00', '2024-06-01T10:00:00']],
    [['past'], ['2024-02-29T23:59:59']],
  ])('%j lists the stays that end %j', (chosen, ends) => {
    vi.stubEnv('TZ', zone)
    expect(createPeriodFilter(stays, '2024-03-01', key => key).apply?.(chosen)).toEqual(ends)
  })
})
