import { formatDate, formatDateTime, formatTime } from './dateTime'
import { readDateTime } from './readDateTime'

/** "Mon, 25/09/2023 - 19:02"; empty without a time that can be read. */
export function formatMoment(time: Date | string | undefined, languageCode: string) {
  const date = time instanceof Date ? time : readDateTime(time)
  return date ? `${formatDate(date, languageCode)} - ${formatTime(date)}` : ''
}

/** A time as the gateways write it, in the user's language; empty without one that can be read. */
export function formatReceivedTime(time: string | undefined, languageCode?: string) {
  const date = readDateTime(time)
  return date ? formatDateTime(date, languageCode) : ''
}
