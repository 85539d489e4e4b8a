import { CalendarDate, GregorianCalendar, toCalendar, type DateValue } from '@internationalized/date'

/** The local day of a date, as the calendar control takes it. */
export const toCalendarDate = (date: Date) =>
  new CalendarDate(date.getFullYear(), date.getMonth() + 1, date.getDate())

/** The local start of a day that the calendar control reports, whatever calendar its locale uses. */
export function toLocalDay(value: DateValue) {
  const { year, month, day } = toCalendar(value, new GregorianCalendar())
  return new Date(year, month - 1, day)
}
