/*
 * Adds the bus timetable's three queries to the shared API: the stops to start from, the
 * destinations that belong to a stop, and the schedules between two stops. Each answer is cleaned
 * before it is cached, so that components never meet null entries, stops without a name or null
 * fields in a schedule.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { api } from '@/api/tables'
import type { Received } from '@/helpers/fillMissing'
import { toIsoTime } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import { mockResponse } from '../mocks/mockResponse'
import type { BusSchedule, BusScheduleQuery, BusStop } from '../types/bus'

/**
 * `readItems` accepts a null list and leaves out null entries and stops without an id; the filter
 * then removes null and empty names.
 */
const readStops = (stops: (BusStop | null)[] | null) => readItems(stops).filter(({ name }) => name)

/**
 * A null duration becomes undefined and a null itinerary an empty string, as `BusSchedule` has no
 * nulls.
 */
const readSchedule = ({ departure, arrival, ...schedule }: Received<BusSchedule>): BusSchedule => ({
  departure: toIsoTime(departure),
  arrival: toIsoTime(arrival),
  durationMins: schedule.durationMins ?? undefined,
  itinerary: schedule.itinerary ?? '',
})

/** A failure must not replace the form and the stops chosen there; the form shows it beside them. */
const opts = { useErrorBoundary: 'reportOnly' } as const

/** All brands use the main API for the timetable. */
export const journeyPlannerApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getOrigins: build.query<BusStop[], void>({
      // Has no `opts`, unlike the other two queries, so a failure here gets the API's usual
      // treatment.
      query: () => ({
        url: '/v1/journeyplanner/stops',
        method: 'GET',
        mockData: mockResponse.getOrigins,
      }),
      transformResponse: readStops,
    }),

    getDestinations: build.query<BusStop[], string>({
      query: originStopId => ({
        url: gatewayPath`/v1/journeyplanner/stops/${originStopId}/destinations`,
        method: 'GET',
        opts,
        mockData: mockResponse.getDestinations,
      }),
      transformResponse: readStops,
    }),

    getSchedules: build.query<BusSchedule[], BusScheduleQuery>({
      query: params => ({
        url: '/v1/journeyplanner/schedules',
        method: 'GET',
        opts,
        params: { ...params },
        mockData: mockResponse.getSchedules,
      }),
      // A null answer counts as an empty timetable. Null entries must go before `readSchedule`,
      // which would throw when destructuring them.
      transformResponse: (schedules: (Received<BusSchedule> | null)[] | null) =>
        (schedules ?? []).filter(schedule => schedule !== null).map(readSchedule),
    }),
  }),
})

/**
 * The hooks' names are derived from the endpoints' names, so renaming `getOrigins` also renames
 * `useGetOriginsQuery`.
 */
export const { useGetOriginsQuery, useGetDestinationsQuery, useGetSchedulesQuery } = journeyPlannerApi
