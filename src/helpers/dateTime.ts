import { DATE_FORMAT } from '@/config/constants'
import { getCurrentLanguageCode } from './getCurrentLanguageCode'
import { toTable } from './toTable'

const DATE_OPTIONS: Intl.DateTimeFormatOptions = {
  weekday: 'short',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
}
const TIME_OPTIONS: Intl.DateTimeFormatOptions = { hour: '2-digit', minute: '2-digit' }

/** Codes of text catalogues that are not language tags. "keys" shows the keys instead of texts. */
const LOCALES: Record<string, string> = toTable({ keys: 'en-US', 'cz-CZ': 'cs-CZ' })

function isLanguageTag(code: string) {
  try {
    return Intl.getCanonicalLocales(code).length > 0
  } catch {
    return false
  }
}

/** The locale for dates and numbers in the language of a text catalogue. */
export const toLocale = (languageCode: string | undefined) =>
  languageCode && (LOCALES[languageCode] ?? (isLanguageTag(languageCode) ? languageCode : 'en-US'))

/** A text without a time is that day in local time; `new Date` alone would read it as midnight UTC. */
export function toDate(value: Date | string) {
  if (value instanceof Date) return value
  return /^\d{4}-\d{2}-\d{2}$/.test(value) ? toLocalDate(value) : new Date(value)
}

const formatters = new Map<string, Intl.DateTimeFormat>()

/** Cached, as a formatter takes milliseconds to create on a phone and lists show many dates. */
function getFormatter(languageCode: string | undefined, options: Intl.DateTimeFormatOptions) {
  const key = JSON.stringify([languageCode, options])
  const formatter = formatters.get(key) ?? new Intl.DateTimeFormat(toLocale(languageCode), options)
  formatters.set(key, formatter)
  return formatter
}

/** In a weekday of two words, and in a day with blanks between its numbers: no line ends there. */
const INNER_BLANKS = /(?<=\p{L}) (?=\p{L})|(?<=\d\.) (?=\d)/gu

function format(value: Date | string, languageCode: string | undefined, options: Intl.DateTimeFormatOptions) {
  const date = toDate(value)
  const isValid = !Number.isNaN(date.getTime())
  if (!isValid) return String(date)
  return getFormatter(languageCode, options).format(date).replaceAll(INNER_BLANKS, '\u00a0')
}

export const formatDate = (
  date: Date | string,
  languageCode?: string,
  options?: Intl.DateTimeFormatOptions,
) => format(date, languageCode, { ...DATE_OPTIONS, ...options })

export const formatTime = (date: Date | string) => format(date, getCurrentLanguageCode(), TIME_OPTIONS)

export const formatDateTime = (date: Date | string, languageCode?: string) =>
  format(date, languageCode, { ...DATE_OPTIONS, ...TIME_OPTIONS })

/** Reads the day, and optionally the time, exactly as written: a time zone in the text is ignored. */
export function toLocalDate(value: Date | string, withTime = false) {
  if (value instanceof Date) return new Date(value.getFullYear(), value.getMonth(), value.getDate())
  if (value.indexOf('-') <= 0) return new Date(value)

  const [year, month, rest = ''] = value.split('-')
  const [day, time = ''] = rest.split(/[T ]/)
  const [hour = 0, minute = 0, second = 0] = withTime
    ? time.split(':').map(part => Number.parseInt(part, 10) || 0)
    : []
  return new Date(Number(year), Number(month) - 1, Number(day), hour, minute, second)
}

export const startOfToday = () => toLocalDate(new Date())

export const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Formats the local time with a pattern, such as "DD/MM/YYYY" or "HH:mm:ss". */
export function formatAs(value: Date | string, pattern: string) {
  const date = toDate(value)
  const parts: Record<string, number> = {
    YYYY: date.getFullYear(),
    MM: date.getMonth() + 1,
    DD: date.getDate(),
    HH: date.getHours(),
    mm: date.getMinutes(),
    ss: date.getSeconds(),
  }
  return pattern.replaceAll(/YYYY|MM|DD|HH|mm|ss/g, name => twoDigits(parts[name]!))
}

export const toIsoDateString = (date: Date) => formatAs(date, DATE_FORMAT)

/** The local time with its UTC offset: "2024-03-05T14:06:00+01:00". */
export function toIsoTimeWithOffset(date: Date) {
  const offset = -date.getTimezoneOffset()
  const distance = Math.abs(offset)
  const hours = twoDigits(Math.floor(distance / 60))
  const minutes = twoDigits(distance % 60)
  return `${formatAs(date, 'YYYY-MM-DDTHH:mm:ss')}${offset < 0 ? '-' : '+'}${hours}:${minutes}`
}

/** Adds calendar days, at the same time of day. */
export function addDays(date: Date, days: number) {
  const moved = new Date(date)
  moved.setDate(moved.getDate() + days)
  return moved
}

/** Adds years. 29 February becomes the 28th if the year has none. */
export function addYears(date: Date, years: number) {
  const moved = new Date(date)
  moved.setFullYear(moved.getFullYear() + years)
  if (moved.getMonth() !== date.getMonth()) moved.setDate(0)
  return moved
}

/**
 * Sets the date to the start or end of its day, and returns that as text. It is local time, although the gateway
 * expects a "Z".
 */
export function formatDayBoundary(date: Date, endOfDay: boolean) {
  if (endOfDay) date.setHours(23, 59, 59, 999)
  else date.setHours(0, 0, 0, 0)
  return `${toIsoDateString(date)}T${endOfDay ? '23:59:59.999' : '00:00:00.000'}Z`
}
