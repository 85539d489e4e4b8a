import { formatDate, formatDateTime, formatTime } from './dateTime'
import { readDateTime } from './readDateTime'

/** "Mon, 25/09/2023 - 19:02"; empty for an invalid time. */
export function formatMoment(time: Date | string | undefined, languageCode: string) {
  const date = time instanceof Date ? time : readDateTime(time)
  return date ? `${formatDate(date, languageCode)} - ${formatTime(date)}` : ''
}

/** Formats a time from the server for the user's language; empty for an invalid time. */
export function formatReceivedTime(time: string | undefined, languageCode?: string) {
  const date = readDateTime(time)
  return date ? formatDateTime(date, languageCode) : ''
}
