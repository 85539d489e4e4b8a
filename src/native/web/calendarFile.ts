import { MINUTE } from '@/config/constants'
import { formatAs } from '@/helpers/dateTime'
import type { CalendarEntry } from '../bridge'

const BYTE_ORDER_MARK = '\uFEFF'
const LINE_END = '\r\n'
const MAX_LINE_BYTES = 75

const escape = (text: string) =>
  text
    .replaceAll(/[\\;,]/g, String.raw`\$&`)
    .replaceAll(/\r\n?|\n/g, String.raw`\n`)
    .replaceAll(/\p{Cc}/gu, ' ')

/**
 * Splits lines that are too long for the file format: they continue on the next line, after a space. Characters are
 * kept whole.
 */
function fold(line: string) {
  const encoder = new TextEncoder()
  let bytes = 0
  return Array.from(line, character => {
    const size = encoder.encode(character).length
    bytes += size
    if (bytes <= MAX_LINE_BYTES) return character
    bytes = size + 1
    return `${LINE_END} ${character}`
  }).join('')
}

/** An iCalendar file with one event. Its times have no time zone, so that calendars show them as local times. */
export function createCalendarFile({
  id,
  title,
  location,
  notes,
  url,
  categories,
  start,
  end,
}: CalendarEntry) {
  const lines = [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Workplace services//Calendar//EN',
    'BEGIN:VEVENT',
    `UID:${escape(id)}`,
    `DTSTAMP:${new Date().toISOString().replaceAll(/[-:]|\.\d+/g, '')}`,
    `DTSTART:${formatAs(start, 'YYYYMMDDTHHmmss')}`,
    `DURATION:PT${Math.trunc((end.getTime() - start.getTime()) / MINUTE)}M`,
    `SUMMARY:${escape(title)}`,
    `DESCRIPTION:${escape(notes)}`,
    `LOCATION:${escape(location)}`,
    `URL:${url}`,
    ...(categories.length > 0 ? [`CATEGORIES:${categories.map(escape).join(',')}`] : []),
    'X-MICROSOFT-CDO-BUSYSTATUS:BUSY',
    'END:VEVENT',
    'END:VCALENDAR',
  ]
  const text = lines.map(line => fold(line) + LINE_END).join('')
  return new Blob([BYTE_ORDER_MARK, text], { type: 'text/calendar' })
}
