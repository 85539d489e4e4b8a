/*
 * Adds the accommodation request calls to the shared `tolvApi` and exports a hook for each of
 * them. `transformResponse` brings the answers into the app's own types before they are cached, so
 * components need no checks for the received form. Creating a request refetches cached answers by
 * tag, while a comment is written straight into the cached details through `changeRequest`. That
 * helper needs the finished API object and is therefore defined after it, which works because it
 * is first used when a comment is sent.
 */
import { changeCachedItems } from '@/api/changeCachedItems'
import { requirePresent } from '@/api/requirePresent'
import { gatewayPath } from '@/api/gatewayPath'
import { tolvApi } from '@/api/tables'
import { readItems } from '@/helpers/readItems'
import { readRecord } from '@/helpers/readRecord'
import type { AppDispatch } from '@/store/types'
import { mockResponse } from '../mocks/mockResponse'
import type {
  AccommodationRequestCommentPayload,
  AccommodationRequestDetails,
  AccommodationSite,
  CreateAccommodationRequestPayload,
} from '../types/accommodationRequest'
import { readRequest, readRequests, type ReceivedRequest } from './readRequest'

const REQUESTS = '/v1/accommodationrequests'

interface CommentArguments extends AccommodationRequestCommentPayload {
  id: string
  /** The author, for the optimistic update. The server takes it from the access token. */
  userName: string
}

export const accommodationRequestApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getAccommodationRequestList: build.query<AccommodationRequestDetails[], { upcoming: boolean }>({
      // `upcoming` is part of the cache key, so both lists are cached side by side. For example,
      // `true` asks for `filtertype=future`, and choosing past arrivals then loads a second entry.
      query: ({ upcoming }) => ({
        url: REQUESTS,
        method: 'GET',
        params: { filtertype: upcoming ? 'future' : 'past' },
        mockData: upcoming ? mockResponse.getComingRequests : mockResponse.getPastRequests,
      }),
      transformResponse: readRequests,
      providesTags: ['accommodation-requests'],
    }),

    getAccommodationRequestDetails: build.query<AccommodationRequestDetails, { id: string }>({
      query: ({ id }) => ({
        url: gatewayPath`/v1/accommodationrequests/${id}`,
        method: 'GET',
        mockData: mockResponse.getRequest,
      }),
      // `readRequest` destructures its argument and would throw on null, so the answer goes
      // through `requirePresent` first.
      transformResponse: (answer: ReceivedRequest | null, _meta, { id }) =>
        readRequest(requirePresent(readRecord(answer, id))),
      // The tag carries the id, but invalidating the plain type, as `createAccommodationRequest`
      // does, matches it too.
      providesTags: (_request, _error, { id }) => [{ type: 'accommodation-requests', id }],
    }),

    createAccommodationRequest: build.mutation<unknown, CreateAccommodationRequestPayload>({
      query: data => ({ url: REQUESTS, method: 'POST', data, opts: { useErrorBoundary: 'reportOnly' } }),
      invalidatesTags: ['accommodation-requests'],
    }),

    /** Shows the message at once, and removes it again if the call fails. */
    comment: build.mutation<unknown, CommentArguments>({
      query: ({ id, serviceRequestId, comment, attachments }) => ({
        url: gatewayPath`/v1/accommodationrequests/${id}/comment`,
        method: 'PUT',
        data: { serviceRequestId, comment, attachments },
        opts: { useErrorBoundary: 'reportOnly' },
      }),
      // Runs as soon as the call starts, before the server has answered. The mutation has no
      // `invalidatesTags`, so a successful comment causes no refetch and the message written here
      // stays in the cache.
      onQueryStarted({ id, comment, attachments, userName }, { dispatch, queryFulfilled }) {
        // `createdOn` is also what identifies this message if it has to be removed again.
        const message = {
          description: comment,
          createdBy: userName,
          isCreatedByUser: true,
          createdOn: new Date().toISOString(),
          attachments,
        }
        const change = dispatch as AppDispatch
        // The newest message comes first. Details without comments start from an empty list.
        change(changeRequest(id, ({ comments = [] }) => ({ comments: [message, ...comments] })))
        // Filters out this one message instead of restoring the earlier list, which would also
        // drop a comment that was sent in the meantime. The handler also keeps the rejection of
        // `queryFulfilled` from going uncaught.
        queryFulfilled.catch(() =>
          change(
            changeRequest(id, ({ comments }) => ({
              comments: comments?.filter(({ createdOn }) => createdOn !== message.createdOn),
            })),
          ),
        )
      },
    }),

    /** Only the sites that have rooms. */
    getAccommodationSitesList: build.query<AccommodationSite[], void>({
      query: () => ({
        url: `${REQUESTS}/sites`,
        method: 'GET',
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.getSites,
      }),
      // The list and its entries can both be null in the answer, while the form and the summary
      // read `id` and `name` from each site.
      transformResponse: (answer: (AccommodationSite | null)[] | null) => readItems(requirePresent(answer)),
      providesTags: ['accommodation-requests'],
    }),
  }),
})

/**
 * The function returns the requests that a cached answer holds: for the details a single one,
 * hence the array. The lists are not named here, so a comment does not change them.
 */
const changeRequest = changeCachedItems(accommodationRequestApi, {
  getAccommodationRequestDetails: request => [request],
})

export const {
  useGetAccommodationRequestListQuery,
  useGetAccommodationRequestDetailsQuery,
  useCreateAccommodationRequestMutation,
  useCommentMutation,
  useGetAccommodationSitesListQuery,
} = accommodationRequestApi
