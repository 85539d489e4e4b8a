/*
 * Adds two endpoints to the shared `tolvApi`: one sends a comment on a service request, the other
 * fetches the locations of a site. The comment goes into the cached requests through
 * `changeRequest` before the call starts, and an error takes it out again by its local id. The
 * locations pass through `toLocationItems` on their way into the cache. Both calls go through the
 * base query of `tolvApi`.
 */
import { gatewayPath } from '@/api/gatewayPath'
import { tolvApi } from '@/api/tables'
import type { AppDispatch } from '@/store/types'
import { createLocalId, getCurrentSecond } from '../helpers/localServiceRequest'
import { type ReceivedLocation, toLocationItems } from '../helpers/toLocationItems'
import { mockResponse } from '../mocks/mockResponse'
import type { LocationItem } from '../types/location'
import type { ServiceRequestAttachment, ServiceRequestMessage } from '../types/serviceRequest'
import { changeRequest } from './serviceRequestApi'

interface CommentArguments {
  serviceRequestId: string
  commentBody: string
  userName: string
  images: ServiceRequestAttachment[]
}

/**
 * In seconds, the unit of `keepUnusedDataFor`: 12 × 60 × 60 = 43,200.
 */
const HALF_A_DAY = 43_200

/**
 * The local id is what the rollback looks for. The attachments get the id '#' in this copy alone;
 * the call sends the images with the ids they came with.
 */
const createMessage = ({ commentBody, userName, images }: CommentArguments): ServiceRequestMessage => ({
  id: createLocalId(),
  description: commentBody,
  createdBy: userName,
  isCreatedByUser: true,
  createdOn: getCurrentSecond(),
  attachments: images.map(image => ({ ...image, id: '#' })),
})

export const serviceRequestTolvApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    /** Shows the comment at once, and removes it again if the call fails. */
    serviceRequestComment: build.mutation<unknown, CommentArguments>({
      async queryFn(comment, api, _options, baseQuery) {
        const dispatch = api.dispatch as AppDispatch
        const message = createMessage(comment)
        const { serviceRequestId, commentBody, images } = comment
        // While `messages` is undefined it stays so, rather than becoming a conversation that
        // holds nothing but this comment.
        dispatch(
          changeRequest(serviceRequestId, ({ messages }) => ({
            messages: messages && [message, ...messages],
          })),
        )
        const { data, error } = await baseQuery({
          url: gatewayPath`/v1/servicerequests/${serviceRequestId}/comment`,
          method: 'PUT',
          data: { serviceRequestId, comment: commentBody, attachments: images },
          opts: { useErrorBoundary: 'reportOnly' },
        })
        if (!error) return { data }
        // Filtering by id, instead of putting the earlier list back, keeps messages that arrived
        // while the call was under way.
        dispatch(
          changeRequest(serviceRequestId, ({ messages }) => ({
            messages: messages?.filter(({ id }) => id !== message.id),
          })),
        )
        return { error }
      },
    }),

    /**
     * All locations of a site. A failure must not count as an empty list: the next screen would not retry.
     */
    getLocations: build.query<LocationItem[], { siteId: string }>({
      query: params => ({
        url: '/v1/servicerequests/locations',
        method: 'GET',
        params,
        // The locations are prefetched while other pages are open, which a failure must not replace.
        opts: { useErrorBoundary: 'reportOnly' },
        mockData: mockResponse.searchLocations,
      }),
      transformResponse: (answer: ReceivedLocation[] | null) => toLocationItems(answer),
      providesTags: ['service_requests_locations'],
      keepUnusedDataFor: HALF_A_DAY,
    }),
  }),
})

export const { useServiceRequestCommentMutation, useGetLocationsQuery } = serviceRequestTolvApi

export const usePrefetchLocations = () => serviceRequestTolvApi.usePrefetch('getLocations')
