import type { scheduleTypeValues } from '@/config/constants'

export interface BusStop {
  id: string
  name: string
}

/** A stop as a select offers it. */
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

/** Whether the user names the time of departure or that of arrival. */
export type ScheduleType = (typeof scheduleTypeValues)[keyof typeof scheduleTypeValues]

/** The buses between two stops, from one time on or up to one. */
export interface BusScheduleQuery {
  originStopId: string
  destinationStopId: string
  /** "2023-02-28T22:05:00+08:00" */
  departureFrom?: string
  arrivalUntil?: string
}
