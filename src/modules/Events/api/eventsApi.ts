import { changeCachedItems } from '@/api/changeCachedItems'
import { ignoreErrorPageOption } from '@/api/errorPageOption'
import { gatewayPath } from '@/api/gatewayPath'
import { readNewCounts, showReaction, type StartedReaction } from '@/api/showReaction'
import type { ReactionCounts, ReactionType } from '@/helpers/reactions.helpers'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'
import type { Event, EventDetailsResult, EventPreference, EventsListArgs } from '../types/event'
import { eventsConfig } from './eventsConfig'
import { readEventDetails, readEvents, readPreferences } from './readEvents'

interface ReactionArguments {
  id: string
  reactionType: ReactionType
}

interface InterestArguments {
  eventId: string
  /** Whether the event is marked now. */
  isUserInterested: boolean
}

const config = eventsConfig()

export const eventsApi = config.api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getEvents: build.query<Event[], EventsListArgs>({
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
      serializeQueryArgs: ignoreErrorPageOption,
      providesTags: ['events'],
    }),

    getEvent: build.query<EventDetailsResult, { id: string; siteId: string }>({
      async queryFn({ id, siteId }, _api, _options, baseQuery) {
        const { data: answer, error } = await baseQuery({
          url: config.getEventDetailsUrl(id),
          method: 'GET',
          params: config.getEventDetailsParams(id),
          mockData: mockResponse.getOne,
        })
        const data = readEventDetails(answer, error, siteId)
        return data ? { data } : { error: error ?? {} }
      },
      providesTags: (_result, _error, { id }) => [{ type: 'events', id }],
    }),

    getEventsPreferences: build.query<EventPreference[], void>({
      query: () => ({
        url: '/v2/preferences',
        method: 'GET',
        opts: { useErrorBoundary: false },
        mockData: mockResponse.getPreferences,
      }),
      transformResponse: readPreferences,
      providesTags: ['events'],
    }),

    updateReaction: build.mutation<ReactionCounts | null, ReactionArguments>({
      query: ({ id, reactionType }) => ({
        url: config.reactionsUrl(id),
        method: 'POST',
        data: config.updateReactionParams(id, reactionType),
        opts: { useErrorBoundary: false },
        mockData: mockResponse.submitReaction,
      }),
      transformResponse: readNewCounts,
      onQueryStarted: ({ id, reactionType }, call) => startReaction(id, reactionType, call),
      invalidatesTags: ['events'],
    }),

    deleteReaction: build.mutation<ReactionCounts | null, Pick<ReactionArguments, 'id'>>({
      query: ({ id }) => ({
        url: config.reactionsUrl(id),
        method: 'DELETE',
        data: config.deleteReactionParams(id),
        opts: { useErrorBoundary: false },
        mockData: mockResponse.deleteReaction,
      }),
      transformResponse: readNewCounts,
      onQueryStarted: ({ id }, call) => startReaction(id, null, call),
      invalidatesTags: ['events'],
    }),

    toggleInterest: build.mutation<unknown, InterestArguments>({
      query: ({ eventId, isUserInterested }) => ({
        url: gatewayPath`/v1/events/${eventId}/user-interested`,
        method: 'POST',
        data: { isUserInterested: !isUserInterested },
        opts: { useErrorBoundary: false },
        mockData: mockResponse.toggleInterest,
      }),
      onQueryStarted({ eventId, isUserInterested }, { dispatch, queryFulfilled }) {
        const undo = (dispatch as AppDispatch)(
          changeEvent(eventId, () => ({ isUserInterested: !isUserInterested })),
        )
        queryFulfilled.catch(undo)
      },
      invalidatesTags: ['events'],
    }),
  }),
})

const changeEvent = changeCachedItems(eventsApi, {
  getEvents: events => events,
  getEvent: ({ eventDetails }) => [eventDetails],
})

// Its type is written out, as that of `eventsApi` builds on it.
function startReaction(id: string, me: ReactionType | null, call: StartedReaction): Promise<void> {
  return showReaction(changeEvent, id, me, call)
}

export const {
  useGetEventsQuery,
  useGetEventQuery,
  useGetEventsPreferencesQuery,
  useUpdateReactionMutation,
  useDeleteReactionMutation,
  useToggleInterestMutation,
} = eventsApi
