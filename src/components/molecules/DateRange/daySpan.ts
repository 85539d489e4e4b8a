import { formatDate, startOfToday, toLocalDate } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'

export interface DaySpan {
  start: Date | null
  end: Date | null
}

export const ALL_DAYS: DaySpan = { start: null, end: null }

export type SpanTexts = readonly [start?: string | null, end?: string | null]

export function today(): DaySpan {
  const end = new Date()
  end.setHours(23, 59, 59, 0)
  return { start: startOfToday(), end }
}

/** The strings end in "Z" but hold local time. They come from the URL, so they may be invalid. */
function readDay(text: string | null | undefined) {
  const day = text ? toLocalDate(text, true) : null
  return day && !Number.isNaN(day.getTime()) ? day : null
}

export const readSpan = ([start, end]: SpanTexts = []): DaySpan => ({
  start: readDay(start),
  end: readDay(end),
})

/** A short text for the span, such as "05 Mar - 20 Mar" or "Today". */
export function describeSpan({ start, end }: DaySpan, label: Label, languageCode: string | undefined) {
  const write = (day: Date) =>
    formatDate(day, languageCode, { weekday: undefined, year: undefined, day: '2-digit', month: 'short' })
  const isSameDay = (day: Date, other: Date) => day.toDateString() === other.toDateString()

  if (start && end && !isSameDay(start, end)) return `${write(start)} - ${write(end)}`
  if (start && isSameDay(start, startOfToday())) return label('Ref: Today')
  const day = start ?? end
  return day ? write(day) : label('Ref: All Dates')
}
