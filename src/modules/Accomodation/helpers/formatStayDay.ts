import { formatDate } from '@/helpers/dateTime'
import { readClockTime } from '@/helpers/readDateTime'

/** The day on which a stay begins or ends at its place; empty when it can't be read. */
export function formatStayDay(time: string, languageCode: string) {
  const day = readClockTime(time)
  return day ? formatDate(day, languageCode) : ''
}
