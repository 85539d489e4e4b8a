import { formatDate, toIsoDateString } from '@/helpers/dateTime'

/** The first day from today on, or the last day if all are past. */
export const findNextEventDate = (dates: string[], today: string) =>
  dates.find(day => day >= today) ?? dates.at(-1)

export function findNextEventDateString(dates: string[], today: string, languageCode: string) {
  const day = findNextEventDate(dates, today)
  return day && formatDate(day, languageCode)
}

export const hasEventForDate = (date: Date, dates: string[]) => dates.includes(toIsoDateString(date))

export const hasEventForMonth = (date: Date, dates: string[]) => {
  const month = toIsoDateString(date).slice(0, 'YYYY-MM'.length)
  return dates.some(day => day.startsWith(month))
}
