export interface BusStop {
  id: string
  name: string
}

export interface BusSchedule {
  /** ISO, like the arrival; absent when the server's time can't be read. */
  departure?: string
  arrival?: string
  durationMins: number
  itinerary: string
}

/** The buses between two stops, from one time on or up to one. */
export interface BusScheduleQuery {
  originStopId: string
  destinationStopId: string
  /** "2023-02-28T22:05:00+08:00" */
  departureFrom?: string
  arrivalUntil?: string
}
