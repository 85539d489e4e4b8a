import { MINUTE } from '@/config/constants'
import { formatAs } from '@/helpers/dateTime'
import type { CalendarEntry } from '../bridge'

const BYTE_ORDER_MARK = '\uFEFF'
const LINE_END = '\r\n'
const MOST_BYTES_IN_LINE = 75

const escape = (text: string) =>
  text
    .replaceAll(/[\\;,]/g, String.raw`\$&`)
    .replaceAll(/\r\n?|\n/g, String.raw`\n`)
    .replaceAll(/\p{Cc}/gu, ' ')

/** A longer line goes on in the next one, after a blank, and never in the midst of a character. */
function fold(line: string) {
  const encoder = new TextEncoder()
  let bytes = 0
  return Array.from(line, character => {
    const size = encoder.encode(character).length
    bytes += size
    if (bytes <= MOST_BYTES_IN_LINE) return character
    bytes = size + 1
    return `${LINE_END} ${character}`
  }).join('')
}

/** A file that holds this one entry. Its times name no zone: they are those of the clock beside the calendar. */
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
