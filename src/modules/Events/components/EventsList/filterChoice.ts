import { getSelectedValues } from '@/components/templates/ListPage/filterRules'
import type { FilteringState } from '@/components/templates/ListPage/types'
import { DATE_FILTER } from '../../helpers/dateFilter'

export const DATE = 'filter_date'
export const INTEREST = 'filter_interest'
export const INTERESTED_ONLY = 'interested_only'

const DIRECTIONS: string[] = Object.values(DATE_FILTER)

/** Whether a day was picked in the calendar, and not a direction. */
export const isDay = (date: string) => !DIRECTIONS.includes(date)

/** What the chosen filters ask of the server. Without a choice of date, as after a reset, events to come are meant. */
export function readChoice(filtering: FilteringState, today: string) {
  const [date = DATE_FILTER.FUTURE] = getSelectedValues({ id: DATE }, filtering)
  return {
    hasDay: isDay(date),
    future: isDay(date) ? date >= today : date === DATE_FILTER.FUTURE,
    preferredevents: getSelectedValues({ id: INTEREST }, filtering).includes(INTERESTED_ONLY),
  }
}
