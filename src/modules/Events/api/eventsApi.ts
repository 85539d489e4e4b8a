/*
 * Provides the requests for events, reactions and event preferences as RTK Query endpoints with
 * their hooks. The endpoints are injected in two steps: `changeEvent` is built from the finished
 * queries, and the mutations of the second step need it to alter cached events. Queries carry the
 * `events` tag, by which a mutation can have them fetched again.
 */
import { changeCachedItems } from '@/api/changeCachedItems'
import { gatewayPath } from '@/api/gatewayPath'
import { type NewReaction, reactionCall } from '@/api/reactionCall'
import { readRecord } from '@/helpers/readRecord'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'
import type {
  Event,
  EventDetailsRecord,
  EventDetailsResult,
  EventPreference,
  EventsListArgs,
} from '../types/event'
import { eventsConfig } from './eventsConfig'
import { readEventDetails, readEvents, readPreferences } from './readEvents'

interface InterestArguments {
  eventId: string
  /** The state before the toggle. */
  isUserInterested: boolean
}

/**
 * Read once when the module is loaded; the endpoints below share it.
 */
const config = eventsConfig()

const eventQueries = config.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getEvents: build.query<Event[], EventsListArgs>({
      // `useErrorBoundary` is split off because it steers the error handling and must not reach
      // the server as a list parameter.
      async queryFn({ useErrorBoundary, ...list }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: config.getEventsListUrl,
          method: 'GET',
          params: config.getEventsListParams(list),
          opts: { useErrorBoundary },
          mockData: mockResponse.getList,
        })
        return error ? { error } : { data: readEvents(data) }
      },
      providesTags: ['events'],
    }),

    getEvent: build.query<EventDetailsResult, { id: string; siteId: string }>({
      // `siteId` isn't sent with the request; it goes to `readEventDetails` and is part of the
      // cache key, so each site has its own entry.
      async queryFn({ id, siteId }, _api, _options, baseQuery) {
        const { data: answer, error } = await baseQuery({
          url: config.getEventDetailsUrl(id),
          method: 'GET',
          params: config.getEventDetailsParams(id),
          mockData: mockResponse.getOne,
        })
        const record = readRecord(answer as EventDetailsRecord | null, id)
        // Gets the error as well and decides whether there is a result, so a failed request
        // doesn't end the query by itself.
        const data = await readEventDetails(record, error, siteId)
        // A `queryFn` must return either data or an error. The empty object covers a request that
        // succeeded without giving a usable event.
        return data ? { data } : { error: error ?? {} }
      },
      // The tag with an id lets one event be refreshed alone, while invalidating plain `events`
      // reaches it too.
      providesTags: (_result, _error, { id }) => [{ type: 'events', id }],
    }),

    getEventsPreferences: build.query<EventPreference[], void>({
      query: () => ({
        url: '/v2/preferences',
        method: 'GET',
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.getPreferences,
      }),
      transformResponse: readPreferences,
      providesTags: ['events'],
    }),
  }),
})

/**
 * Tells how to find the events in each query's cached result: the list is one already, and the
 * details are wrapped in an array.
 */
const changeEvent = changeCachedItems(eventQueries, {
  getEvents: events => events,
  getEvent: ({ eventDetails }) => [eventDetails],
})

export const eventsApi = eventQueries.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    updateReaction: build.mutation(
      reactionCall(changeEvent, 'events', ({ id, reactionType }: NewReaction) => ({
        url: config.reactionsUrl(id),
        method: 'POST',
        data: config.updateReactionParams(id, reactionType),
        mockData: mockResponse.submitReaction,
      })),
    ),

    deleteReaction: build.mutation(
      reactionCall(changeEvent, 'events', ({ id }: Pick<NewReaction, 'id'>) => ({
        url: config.reactionsUrl(id),
        method: 'DELETE',
        data: config.deleteReactionParams(id),
        mockData: mockResponse.deleteReaction,
      })),
    ),

    toggleInterest: build.mutation<unknown, InterestArguments>({
      // The argument holds the old state, so the request sends its opposite: true becomes false.
      query: ({ eventId, isUserInterested }) => ({
        url: gatewayPath`/v1/events/${eventId}/user-interested`,
        method: 'POST',
        data: { isUserInterested: !isUserInterested },
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.toggleInterest,
      }),
      // Shows the new state before the server answers, in the list and the details alike.
      onQueryStarted({ eventId, isUserInterested }, { dispatch, queryFulfilled }) {
        const undo = (dispatch as AppDispatch)(
          changeEvent(eventId, () => ({ isUserInterested: !isUserInterested })),
        )
        // Takes the change back if the request fails, and also keeps the rejected promise from
        // going unhandled.
        queryFulfilled.catch(undo)
      },
      invalidatesTags: ['events'],
    }),
  }),
})

export const {
  useGetEventsQuery,
  useGetEventQuery,
  useGetEventsPreferencesQuery,
  useUpdateReactionMutation,
  useDeleteReactionMutation,
  useToggleInterestMutation,
} = eventsApi
