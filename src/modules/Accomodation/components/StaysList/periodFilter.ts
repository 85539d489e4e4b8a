/*
 * Defines the list's period filter, which compares departures with the start of today and returns
 * the ids of the matching stays.
 */
import { FilterDisplayType, type FilterDefinition } from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'
import { readClockTime, readDay } from '@/helpers/readDateTime'
import type { Stay } from '../../types/stay'

const CURRENT_FUTURE = 'current_future'

/** Separates past stays from those that end today or later. `today` is "YYYY-MM-DD". */
export const createPeriodFilter = (stays: Stay[], today: string, label: Label): FilterDefinition => ({
  id: 'filters_period',
  displayType: FilterDisplayType.EXPANDED,
  options: [
    { value: CURRENT_FUTURE, label: label('Current and future stays'), default: true },
    { value: 'past', label: label('Ref: Past', { textTransform: 'capitalize' }) },
  ],
  apply([period = CURRENT_FUTURE]) {
    const border = readDay(today)!
    const isChosen = ({ departureDateLocal }: Stay) => {
      const departure = readClockTime(departureDateLocal)
      // With `today` as "2024-03-01", a departure at "2024-02-29T23:59:59" is past and one at
      // "2024-03-01T00:00:00" is current. A departure that can't be read belongs to neither
      // period.
      return departure !== undefined && departure >= border === (period === CURRENT_FUTURE)
    }
    return stays.filter(isChosen).map(({ id }) => id)
  },
})
