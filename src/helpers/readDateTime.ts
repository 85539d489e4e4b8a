import { toLocalDate } from './dateTime'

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

function readIso(text: string) {
  const date = /^\d{4}-\d{2}-\d{2}$/.test(text) ? toLocalDate(text) : new Date(text)
  // The gateways write the year 1 for "never".
  return date.getFullYear() > 1 ? date : undefined
}

/** Reads a time in either form that the gateways write; undefined when there is none, or none that can be. */
export function readDateTime(text: string | null | undefined) {
  const found = MONTH_FIRST.exec(text?.trim() ?? '')
  if (found) return readMonthFirst(found)
  return text ? readIso(text.trim()) : undefined
}
