/*
 * Provides the stops and buses for the mocked answers. `schedules` is created when the module
 * loads, so its buses leave from that moment on instead of on a fixed date.
 */
import { MINUTE } from '@/config/constants'
import type { BusSchedule, BusStop } from '../types/bus'

export const stops: BusStop[] = [
  { id: 'stop-quai', name: 'Quai des Tanneurs' },
  { id: 'stop-gare', name: 'Gare centrale' },
  { id: 'stop-ecluse', name: 'Écluse' },
  { id: 'stop-depot', name: 'Dépôt des trams' },
  { id: 'stop-hospital', name: 'Hôpital Saint-Luc, entrée des visiteurs et du personnel' },
]

/** A bus every 15 minutes, the first one at `from`. */
export const createSchedules = (from: Date): BusSchedule[] =>
  [24, 18, 24, 31].map((durationMins, index) => {
    // For index 2 the departure is 30 minutes after `from`; with its duration of 24 minutes, the
    // bus arrives 54 minutes after `from`.
    const departure = from.getTime() + index * 15 * MINUTE
    return {
      departure: new Date(departure).toISOString(),
      arrival: new Date(departure + durationMins * MINUTE).toISOString(),
      durationMins,
      itinerary: index === 1 ? 'Express 9' : 'Line 3, direction Confluence',
    }
  })

export const schedules = createSchedules(new Date())
