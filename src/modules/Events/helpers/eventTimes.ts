import { twoDigits } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { readClockTime } from '@/helpers/readDateTime'
import type { Event } from '../types/event'
import { findNextEventDateString } from './eventDays'

type Times = Pick<Event, 'startDate' | 'endDate'>

/** A day without a change to or from summer time, so that every time of day exists on it. */
const ORDINARY_DAY = '2000-01-01'

/** An event begins and ends at the same time on each of its days. */
export function getTimesOn(day: string, { startDate, endDate }: Times) {
  const read = (dateTime: string) => readClockTime(`${day}T${dateTime.split('T')[1]}`)
  return { start: read(startDate), end: read(endDate) }
}

/** The non-breaking space keeps "AM" and "PM" on the line of the time. */
function formatTwelveHours(time: Date) {
  const hours = time.getHours()
  return `${hours % 12 || 12}:${twoDigits(time.getMinutes())}\u00A0${hours < 12 ? 'AM' : 'PM'}`
}

/** "2:06 PM" and "7:06 PM", the same in every language; undefined for an event without a start time. */
export function formatTimes(event: Times) {
  const { start, end } = getTimesOn(ORDINARY_DAY, event)
  return start && { start: formatTwelveHours(start), end: end && formatTwelveHours(end) }
}

/**
 * Keeps a time on the line of the word before it. In Hebrew text, the time is isolated from the writing
 * direction: "AM" would otherwise precede the hour.
 */
const follow = (words: string, time: string) =>
  words.replace(/ $/, '\u00A0') + (/\p{Script=Hebrew}/u.test(words) ? `\u2066${time}\u2069` : time)

const getFrom = (label: Label) =>
  label('from (followed by a date, or date and time)', { textTransform: 'capitalize', end: 'colon' })

function getTo(label: Label, end: string | undefined) {
  const to = label('to (followed by a date, or date and time)', { start: 'whitespace', end: 'colon' })
  return end ? follow(to, end) : ''
}

/** "From: 2:06 PM to: 7:06 PM" */
export function describeTimes(event: Event, label: Label) {
  const times = formatTimes(event)
  return times ? follow(getFrom(label), times.start) + getTo(label, times.end) : ''
}

/** "From: Mon, 28/11/2022 at 2:06 PM to: 7:06 PM" */
export function describeNextDay(event: Event, today: string, label: Label, languageCode: string) {
  const day = findNextEventDateString(event.eventDates, today, languageCode) ?? ''
  const times = formatTimes(event)
  if (!times) return day
  const at = label('at (followed by time)', { start: 'whitespace', end: 'whitespace' })
  return getFrom(label) + day + follow(at, times.start) + getTo(label, times.end)
}
