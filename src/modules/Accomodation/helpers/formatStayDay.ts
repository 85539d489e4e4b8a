import { formatDate } from '@/helpers/dateTime'
import { readClockTime } from '@/helpers/readDateTime'

/** The day of an arrival or departure in the local time of the stay's site; empty if it can't be parsed. */
export function formatStayDay(time: string, languageCode: string) {
  const day = readClockTime(time)
  return day ? formatDate(day, languageCode) : ''
}
