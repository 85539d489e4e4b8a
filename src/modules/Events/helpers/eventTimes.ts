import dayjs from 'dayjs'
import type { Label } from '@/helpers/hooks/useLabel'
import { readClockTime } from '@/helpers/readDateTime'
import type { Event } from '../types/event'
import { findNextEventDateString } from './eventDays'

type Times = Pick<Event, 'startDate' | 'endDate'>

/** No clock skips an hour on it, as they do when summer time begins. */
const ORDINARY_DAY = '2000-01-01'

/** An event begins and ends at the same time on each of its days. */
export const getTimesOn = (day: string, { startDate, endDate }: Times) =>
  [startDate, endDate].map(dateTime => readClockTime(`${day}T${dateTime.split('T')[1]}`))

/** "2:06 PM", the same in every language; empty for an event without times. */
export const formatTimes = (event: Times) =>
  getTimesOn(ORDINARY_DAY, event).map(time => (time ? dayjs(time).format('h:mm A') : ''))

const describeEnd = (end: string | undefined, label: Label) =>
  label('to (followed by a date, or date and time)', { start: 'whitespace', end: 'colon' }) + end

const getFrom = (label: Label) =>
  label('from (followed by a date, or date and time)', { textTransform: 'capitalize', end: 'colon' })

/** "From: 2:06 PM to: 7:06 PM" */
export function describeTimes(event: Event, label: Label) {
  const [start, end] = formatTimes(event)
  return start && end ? getFrom(label) + start + describeEnd(end, label) : ''
}

/** "From: Mon, 28/11/2022 at 2:06 PM to: 7:06 PM" */
export function describeNextDay(event: Event, label: Label, languageCode: string) {
  const [start, end] = formatTimes(event)
  const day = findNextEventDateString(event.eventDates, languageCode) ?? ''
  const at = label('at (followed by time)', { start: 'whitespace', end: 'whitespace' })
  return getFrom(label) + day + at + start + describeEnd(end, label)
}
