import { CalendarDate, GregorianCalendar, toCalendar, type DateValue } from '@internationalized/date'

/** Converts a date to its local day, for the calendar control. */
export const toCalendarDate = (date: Date) =>
  new CalendarDate(date.getFullYear(), date.getMonth() + 1, date.getDate())

/**
 * Converts a day of the calendar control to its local midnight. Some locales use another calendar than the Gregorian
 * one.
 */
export function toLocalDay(value: DateValue) {
  const { year, month, day } = toCalendar(value, new GregorianCalendar())
  return new Date(year, month - 1, day)
}
