import type { scheduleTypeValues } from '@/config/constants'

export interface BusStop {
  id: string
  name: string
}

export interface StopOption {
  value: string
  label: string
}

export interface BusSchedule {
  /** ISO, like the arrival; absent when the server's time can't be read. */
  departure?: string
  arrival?: string
  durationMins?: number
  itinerary: string
}

/** Whether the chosen time is that of the departure or of the arrival. */
export type ScheduleType = (typeof scheduleTypeValues)[keyof typeof scheduleTypeValues]

/** Has either `departureFrom` or `arrivalUntil`. */
export interface BusScheduleQuery {
  originStopId: string
  destinationStopId: string
  /** "2023-02-28T22:05:00+08:00" */
  departureFrom?: string
  arrivalUntil?: string
}
