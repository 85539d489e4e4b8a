/*
 * Turns opening hours into rows for a list, with the weekdays as label and the times as value.
 */
import type { Label } from '@/helpers/hooks/useLabel'
import type { OpeningHoursEntry } from '../api/api.types'

/**
 * The position is the sort key, so the names must be spelled as in the entries.
 */
const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

const sortDays = (days: string[]) => days.toSorted((a, b) => WEEKDAYS.indexOf(a) - WEEKDAYS.indexOf(b))

function getHours({ openTime, closeTime, isOpenAllDay }: OpeningHoursEntry, label: Label) {
  if (openTime) return `${openTime}-${closeTime}`
  return isOpenAllDay ? label('open all day') : undefined
}

/** Hours for every day come first, then the others by their first weekday. */
export function toOpeningHoursRows(openingHours: OpeningHoursEntry[], label: Label) {
  // The days are sorted first, because `getFirstDay` relies on the earliest one standing in front.
  // Copies are sorted, so the entries passed in stay as they are.
  const entries = openingHours.map(entry => ({ ...entry, day: sortDays(entry.day) }))
  // An entry without days gives -1 and so comes before Monday with 0; Thursday and Friday give 3.
  const getFirstDay = ({ day: [first = ''] }: OpeningHoursEntry) => WEEKDAYS.indexOf(first)
  return entries
    .toSorted((a, b) => getFirstDay(a) - getFirstDay(b))
    .map((entry, index) => ({
      id: String(index),
      label:
        entry.day.map(day => label(day)).join(', ') || label('everyday', { textTransform: 'capitalize' }),
      value: getHours(entry, label),
    }))
}
