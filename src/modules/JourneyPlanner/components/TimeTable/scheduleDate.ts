import dayjs from 'dayjs'
import { scheduleTypeValues } from '@/config/constants'
import type { BusScheduleQuery } from '../../types/bus'

export type ScheduleType = (typeof scheduleTypeValues)[keyof typeof scheduleTypeValues]

export interface ScheduleChange {
  day?: Date
  /** "07:05" */
  time?: string
}

/** Takes over the chosen day, or time of day, which means the full minute. */
export function changeScheduleDate(date: Date, { day, time }: ScheduleChange) {
  const changed = new Date(date)
  changed.setSeconds(0)
  if (day) changed.setFullYear(day.getFullYear(), day.getMonth(), day.getDate())
  const [hours, minutes] = time?.split(':').map(Number) ?? []
  if (hours !== undefined && minutes !== undefined) changed.setHours(hours, minutes)
  return changed
}

/** Asks for the buses that leave from this time on, or arrive by then; written in the device's time zone. */
export function toScheduleQuery(
  [originStopId, destinationStopId]: [string, string],
  scheduleType: ScheduleType,
  date: Date,
): BusScheduleQuery {
  const time = dayjs(date).format('YYYY-MM-DDTHH:mm:ssZ')
  return {
    originStopId,
    destinationStopId,
    ...(scheduleType === scheduleTypeValues.leave ? { departureFrom: time } : { arrivalUntil: time }),
  }
}
