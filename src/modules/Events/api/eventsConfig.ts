import { gatewayPath } from '@/api/gatewayPath'
import { api, tolvApi, type EndpointTable } from '@/api/tables'
import type { QueryParams } from '@/api/types'
import { addYears, toIsoDateString } from '@/helpers/dateTime'
import { getAppSpecificData } from '@/helpers/misc/brand'
import type { ReactionType } from '@/helpers/reactions.helpers'
import { DATE_FILTER } from '../helpers/dateFilter'
import type { EventsListArgs } from '../types/event'

interface EventsBrandConfig {
  api: EndpointTable
  getEventsListUrl: string
  getEventsListParams: (list: Omit<EventsListArgs, 'useErrorBoundary'>) => QueryParams
  getEventDetailsUrl: (id: string) => string
  getEventDetailsParams: (id: string) => QueryParams | undefined
  reactionsUrl: (id: string) => string
  updateReactionParams: (id: string, reactionType: ReactionType) => object
  deleteReactionParams: (id: string) => object | undefined
  /** Whether users can mark events, and filter the list by them. */
  isInterestEnabled: boolean
  isReactionsEnabled: boolean
  /** Whether the list can be filtered by preferences, such as "Sport". */
  displayPreferencesFilter: boolean
  /**
   * Whether the list shows an event under all of its days. If not, the list of future events leaves out its
   * past days, and vice versa.
   */
  showsEveryDay: boolean
  /** Whether the search field is collapsed into a button beside the filters. */
  isSearchCollapsible: boolean
}

/** The year that begins or ends today. */
function getYear(future: boolean) {
  const today = new Date()
  const [start, end] = future ? [today, addYears(today, 1)] : [addYears(today, -1), today]
  return { startDate: toIsoDateString(start), endDate: toIsoDateString(end) }
}

export const eventsConfig = () =>
  getAppSpecificData<EventsBrandConfig>({
    default: {
      api: tolvApi,
      getEventsListUrl: '/v1/events',
      getEventsListParams: ({ siteId, future, preferredevents }) => ({
        siteId,
        filterType: future ? DATE_FILTER.FUTURE : DATE_FILTER.PAST,
        preferredevents,
      }),
      getEventDetailsUrl: id => gatewayPath`/v1/events/${id}`,
      getEventDetailsParams: () => undefined,
      reactionsUrl: id => gatewayPath`/v1/events/${id}/reaction`,
      updateReactionParams: (_id, reactionType) => ({ reactionType }),
      deleteReactionParams: () => undefined,
      isInterestEnabled: true,
      isReactionsEnabled: true,
      displayPreferencesFilter: false,
      showsEveryDay: true,
      isSearchCollapsible: false,
    },
    lumora: {
      api,
      getEventsListUrl: '/v3/event/list',
      getEventsListParams: ({ siteId, future }) => ({ siteId, ...getYear(future) }),
      getEventDetailsUrl: () => '/v3/event',
      getEventDetailsParams: id => ({ id }),
      reactionsUrl: () => '/v2/event/reaction',
      updateReactionParams: (id, reactionType) => ({ id, reactionType }),
      deleteReactionParams: id => ({ id }),
      isInterestEnabled: false,
      isReactionsEnabled: false,
      displayPreferencesFilter: true,
      showsEveryDay: false,
      isSearchCollapsible: true,
    },
  })
