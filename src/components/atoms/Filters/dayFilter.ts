import { addDays, formatDate, toIsoDateString, toLocalDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { getSelectedValues } from './filterRules'
import { FilterDisplayType, FilterPosition, type FilterDefinition, type FilteringState } from './types'

export const DAY_FILTER = 'filter_date'
const DAYS_AHEAD = 10

const getDayAfter = (today: string, days: number) => addDays(toLocalDate(today), days)

const getNamedDays = (today: string, label: Label) => [
  { value: today, label: label('today', { textTransform: 'capitalize' }) },
  {
    value: toIsoDateString(getDayAfter(today, 1)),
    label: label('tomorrow', { textTransform: 'capitalize' }),
  },
]

/** The first and last day that can be selected for a menu. */
export const getDayLimits = (today: string) => ({
  minDate: toLocalDate(today),
  maxDate: getDayAfter(today, DAYS_AHEAD),
})

/** "Today", "Tomorrow" or the date. */
export const getDayName = (day: string, today: string, label: Label, languageCode: string) =>
  getNamedDays(today, label).find(({ value }) => value === day)?.label ?? formatDate(day, languageCode)

/** The day selected in the filter, or today if there is none or it is no longer available. */
export function getChosenDay(filtering: FilteringState, today: string) {
  const lastDay = toIsoDateString(getDayAfter(today, DAYS_AHEAD))
  const [chosen = ''] = getSelectedValues({ id: DAY_FILTER }, filtering)
  return chosen >= today && chosen <= lastDay ? chosen : today
}

/** A filter by day: today, tomorrow or another one of the next days. */
export const getDateFilter = (today: string, label: Label): FilterDefinition => ({
  id: DAY_FILTER,
  name: label('Ref: filter label: date', { textTransform: 'capitalize' }),
  displayType: FilterDisplayType.CALENDAR,
  position: FilterPosition.NOT_IN_MODAL,
  options: getNamedDays(today, label),
  ...getDayLimits(today),
})
