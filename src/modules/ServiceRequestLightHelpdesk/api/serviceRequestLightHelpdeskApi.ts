/*
 * Loads the service requests of one site for the helpdesk, page by page, and exports the same
 * selection as CSV. Both endpoints split `siteId` from the filters: the ID goes into the path, the
 * other filters become query parameters. A received page passes through `requirePresent` and
 * `readPage` before it enters the cache. Both endpoints provide the same tag, so one invalidation
 * reaches the list and the export alike.
 */
import { requirePresent } from '@/api/requirePresent'
import { gatewayPath } from '@/api/gatewayPath'
import { tolvApi } from '@/api/tables'
import { MINUTE } from '@/config/constants'
import { readItems } from '@/helpers/readItems'
import { readRequest, type ReceivedRequest } from '@/modules/ServiceRequestLight/frontDoor'
import { mockResponse } from '../mocks/mockResponse'
import {
  ExportServiceRequestsLightForHelpdeskFormat,
  type HelpdeskFilters,
  type HelpdeskListResult,
} from '../types/helpdeskList'

const PAGE_SIZE = 10
/** Large sites have thousands of requests, which the server gathers first. */
const EXPORT_TIMEOUT = 3 * MINUTE

interface ReceivedPage extends Pick<HelpdeskListResult['listData'], 'metadata'> {
  data?: (ReceivedRequest | null)[] | null
}

/**
 * `readItems` has to come first, because the received list can be missing or contain null, while
 * `readRequest` handles one request at a time. The metadata stays as received.
 */
const readPage = ({ data, metadata }: ReceivedPage) => ({ data: readItems(data).map(readRequest), metadata })

export const serviceRequestLightHelpdeskApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getServiceRequestLightHelpdeskList: build.infiniteQuery<HelpdeskListResult, HelpdeskFilters, number>({
      infiniteQueryOptions: {
        initialPageParam: 1,
        // After a page without requests nothing more comes, whatever the server announces.
        getNextPageParam: ({ listData: { data, metadata } }, _pages, pageNumber) =>
          data.length > 0 && metadata?.hasNextPage ? pageNumber + 1 : undefined,
        // A refresh loads only the first page, however many were loaded before.
        refetchCachedPages: false,
      },
      async queryFn({ queryArg: { siteId, ...filters }, pageParam }, _api, _options, baseQuery) {
        const { data, error } = await baseQuery({
          url: gatewayPath`/v1/servicerequestslight/helpdesk/${siteId}`,
          method: 'GET',
          params: { pageNumber: pageParam, pageSize: PAGE_SIZE, ...filters },
          opts: { useErrorBoundary: 'reportOnly' },
          mockData: mockResponse.getPage,
        })
        // As data instead of an error, so the query counts as successful and `ListWrapper` can
        // show its own page for it. The empty list also ends the paging, as `getNextPageParam`
        // then returns undefined.
        if (error?.status === 403) return { data: { listData: { data: [] }, forbidden: true } }
        if (error) return { error }
        return { data: { listData: readPage(requirePresent(data as ReceivedPage | null)), forbidden: false } }
      },
      providesTags: ['service_request_light_helpdesk'],
    }),

    exportServiceRequestLightHelpdeskList: build.query<string | null, HelpdeskFilters>({
      // The offset counts from local time to UTC, so its sign is the reverse of the usual
      // notation: UTC+2 gives -120. The filters come last and would replace a parameter of the
      // same name.
      query: ({ siteId, ...filters }) => ({
        url: gatewayPath`/v1/servicerequestslight/helpdesk/${siteId}/export`,
        method: 'GET',
        params: {
          format: ExportServiceRequestsLightForHelpdeskFormat.Csv,
          timeZoneOffsetMinutes: new Date().getTimezoneOffset(),
          ...filters,
        },
        opts: { useErrorBoundary: false, timeLimit: EXPORT_TIMEOUT },
        mockData: mockResponse.getExport,
      }),
      providesTags: ['service_request_light_helpdesk'],
    }),
  }),
})

export const {
  useGetServiceRequestLightHelpdeskListInfiniteQuery,
  useLazyExportServiceRequestLightHelpdeskListQuery,
} = serviceRequestLightHelpdeskApi
