import dayjs from 'dayjs'
import { formatDate, formatTime } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

const getAge = (date: dayjs.Dayjs) => Math.abs(dayjs().diff(date))

/** How long ago a moment was, in words; nothing where the text names none. */
export function getRelativeTime(value: string, languageCode: string, label: Label) {
  const date = dayjs(value)
  if (!date.isValid()) return ''
  const age = getAge(date)
  const isYesterday = date.isSame(dayjs().subtract(1, 'day'), 'day')
  const time = formatTime(date.toDate())

  if (age <= MINUTE) return label('Ref: Just now')
  if (age < HOUR) {
    return label('Ref: {amountMinutes} minutes ago', { replace: { amountMinutes: Math.floor(age / MINUTE) } })
  }
  if (age < DAY && !isYesterday) {
    const amountHours = Math.floor(age / HOUR)
    return label(amountHours === 1 ? 'Ref: 1 hour ago' : 'Ref: {amountHours} hours ago', {
      replace: { amountHours },
    })
  }
  if (age < 2 * DAY && isYesterday) return label('Ref: Yesterday at {time}', { replace: { time } })
  return label('Ref: {date} at {time}', { replace: { date: formatDate(date.toDate(), languageCode), time } })
}

/** After how many milliseconds the words change at the soonest. */
export function getNextUpdate(value: string) {
  const age = getAge(dayjs(value))
  if (age < MINUTE) return SECOND
  if (age < HOUR) return MINUTE
  return age < DAY ? HOUR : DAY
}
