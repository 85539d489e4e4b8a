import { getSelectedValues } from '@/components/atoms/Filters/filterRules'
import type { FilteringState } from '@/components/atoms/Filters/types'
import { DATE_FILTER } from '../../helpers/dateFilter'

export const DATE = 'filter_date'
export const INTEREST = 'filter_interest'
export const INTERESTED_ONLY = 'interested_only'

const DIRECTIONS: string[] = Object.values(DATE_FILTER)

/** Whether the date filter's value is a day from the calendar, instead of "past" or "future". */
export const isDay = (date: string) => !DIRECTIONS.includes(date)

/** The query arguments for the chosen filters: future events if no date is chosen, as after a reset. */
export function readChoice(filtering: FilteringState, today: string) {
  const [date = DATE_FILTER.FUTURE] = getSelectedValues({ id: DATE }, filtering)
  return {
    hasDay: isDay(date),
    future: isDay(date) ? date >= today : date === DATE_FILTER.FUTURE,
    preferredevents: getSelectedValues({ id: INTEREST }, filtering).includes(INTERESTED_ONLY),
  }
}
