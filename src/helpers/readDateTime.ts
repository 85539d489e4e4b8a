import { toIsoDateString, toLocalDate } from './dateTime'

/** "8/5/2024 2:54:00 PM", in local time. */
const MONTH_FIRST = /^(\d{1,2})\/(\d{1,2})\/(\d{4})(?:\s+(\d{1,2}):(\d{2})(?::(\d{2}))?\s*(AM|PM))?$/i

function readMonthFirst([, ...parts]: RegExpExecArray) {
  const [month = 0, day, year = 0, hour = 0, minute, second] = parts
    .slice(0, 6)
    .map(part => Number(part ?? 0))
  const isAfternoon = parts[6]?.toUpperCase() === 'PM'
  const date = new Date(year, month - 1, day, (hour % 12) + (isAfternoon ? 12 : 0), minute, second)
  return date.getMonth() === month - 1 ? date : undefined
}

type Text = string | null | undefined

function readAsWritten(value: Text, withTime: boolean) {
  const text = value?.trim() ?? ''
  // The gateways write the year 1 for "never".
  const isTime = !Number.isNaN(Date.parse(text)) && !text.startsWith('0001')
  return isTime ? toLocalDate(text, withTime) : undefined
}

/** Reads a day such as "2024-08-05" as local midnight, so that it is the same day in every time zone. */
export const readDay = (text: Text) => readAsWritten(text, false)

/** Whether an untrusted text is a valid day, such as "2024-08-05". */
export function isDay(text: Text) {
  const day = readDay(text)
  return day !== undefined && toIsoDateString(day) === text
}

/** Reads a local time exactly as written: "2024-08-05T14:54:00Z" is 14:54 in every time zone. */
export const readClockTime = (text: Text) => readAsWritten(text, true)

function readIso(text: string) {
  if (/^\d{4}-\d{2}-\d{2}$/.test(text)) return readDay(text)
  const date = new Date(text)
  return date.getFullYear() > 1 ? date : undefined
}

/**
 * Reads a point in time in either format of the gateways. Texts without a time zone are local time. Like the others,
 * returns undefined for a missing or invalid text.
 */
export function readDateTime(text: Text) {
  const found = MONTH_FIRST.exec(text?.trim() ?? '')
  if (found) return readMonthFirst(found)
  return text ? readIso(text.trim()) : undefined
}

/** The point in time as an ISO text, which can be compared and sorted. */
export const toIsoTime = (text: Text) => readDateTime(text)?.toISOString()

/** The same for the time from which something is there. The year 1 then means that it always has been. */
export const toStartTime = (text: Text) => (text?.startsWith('0001') ? text : toIsoTime(text))
