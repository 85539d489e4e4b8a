/*
 * Puts the age of a time into words and says how long to wait before computing them again. Both
 * functions measure the age with `getAge`.
 */
import { DAY, HOUR, MINUTE, SECOND } from '@/config/constants'
import { addDays, formatDate, formatTime, toIsoDateString } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { readDateTime } from '@/helpers/readDateTime'

/**
 * A time in the future counts by its distance from now. No date gives Infinity, for which
 * `getNextUpdate` returns a day.
 */
const getAge = (date: Date | undefined) => (date ? Math.abs(Date.now() - date.getTime()) : Infinity)

/**
 * Compares local calendar days, not spans of 24 hours.
 */
const isYesterday = (date: Date) => toIsoDateString(date) === toIsoDateString(addDays(new Date(), -1))

/** How long ago something happened, in words. Empty if `value` is not a time. */
export function getRelativeTime(value: string, languageCode: string, label: Label) {
  const date = readDateTime(value)
  if (!date) return ''
  const age = getAge(date)
  if (age <= MINUTE) return label('Ref: Just now')
  if (age < HOUR) {
    return label('Ref: {amountMinutes} minutes ago', { replace: { amountMinutes: Math.floor(age / MINUTE) } })
  }
  const isOfYesterday = isYesterday(date)
  // At 15:30, 23:30 of the evening before is only 16 hours old but must read as yesterday.
  if (age < DAY && !isOfYesterday) {
    const amountHours = Math.floor(age / HOUR)
    return label(amountHours === 1 ? 'Ref: 1 hour ago' : 'Ref: {amountHours} hours ago', {
      replace: { amountHours },
    })
  }
  const time = formatTime(date)
  if (age < 2 * DAY && isOfYesterday) return label('Ref: Yesterday at {time}', { replace: { time } })
  return label('Ref: {date} at {time}', { replace: { date: formatDate(date, languageCode), time } })
}

/** The milliseconds until the words may change. */
export function getNextUpdate(value: string) {
  const age = getAge(readDateTime(value))
  // Checking each second ends 'Just now' soon after the minute is over.
  if (age < MINUTE) return SECOND
  if (age < HOUR) return MINUTE
  return age < DAY ? HOUR : DAY
}
