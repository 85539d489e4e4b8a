import dayjs from 'dayjs'
import { scheduleTypeValues } from '@/config/constants'
import type { BusScheduleQuery } from '../../types/bus'

export type ScheduleType = (typeof scheduleTypeValues)[keyof typeof scheduleTypeValues]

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
