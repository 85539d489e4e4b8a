/*
 * Adds the endpoints for light requests to the shared API and exports their hooks. Both queries
 * check that an answer is there and then pass it through readRequest, so the screens get complete
 * items. Creating a request invalidates the tag that both queries provide, which makes the ones in
 * use load again.
 */
import { requirePresent } from '@/api/requirePresent'
import { gatewayPath } from '@/api/gatewayPath'
import { tolvApi } from '@/api/tables'
import { readItems } from '@/helpers/readItems'
import { readRecord } from '@/helpers/readRecord'
import { mockResponse } from '../mocks/mockResponse'
import type { CreateServiceRequestLightPayload, ServiceRequestLightItem } from '../types/serviceRequestLight'
import { readRequest, type ReceivedRequest } from './readRequest'

const REQUESTS = '/v1/servicerequestslight'

/** The screens show failures themselves, instead of the error page. */
const opts = { useErrorBoundary: 'reportOnly' } as const

export const serviceRequestLightApi = tolvApi.injectEndpoints({
  overrideExisting: true,
  // Each endpoint names its own mock answer next to its real address, so the two have to be kept
  // in step.
  endpoints: build => ({
    getServiceRequestLightList: build.query<ServiceRequestLightItem[], object>({
      query: () => ({ url: REQUESTS, method: 'GET', opts, mockData: mockResponse.getRequests }),
      transformResponse: (answer: (ReceivedRequest | null)[] | null) =>
        readItems(requirePresent(answer)).map(readRequest),
      providesTags: ['service_request_light'],
    }),

    getServiceRequestLightDetail: build.query<ServiceRequestLightItem, { id: string }>({
      // The id reaches `gatewayPath` as a separate value, not yet joined to the address, so that
      // function decides how it is inserted.
      query: ({ id }) => ({
        url: gatewayPath`/v1/servicerequestslight/${id}`,
        method: 'GET',
        opts,
        mockData: mockResponse.getRequest,
      }),
      // The third argument holds what the query was called with; its id goes to `readRecord` along
      // with the answer.
      transformResponse: (answer: ReceivedRequest | null, _meta, { id }) =>
        readRequest(requirePresent(readRecord(answer, id))),
      providesTags: ['service_request_light'],
    }),

    createRequest: build.mutation<unknown, CreateServiceRequestLightPayload>({
      // Takes the attachments out of the payload because they are sent in another shape; the
      // remaining fields go out unchanged.
      query: ({ attachments, ...request }) => ({
        url: REQUESTS,
        method: 'POST',
        data: {
          ...request,
          // Unlike other endpoints, this one takes complete data URLs instead of base64.
          attachments: attachments.map(({ file, data }) => ({ fileName: file.name, content: data })),
        },
        opts,
        mockData: mockResponse.createRequest,
      }),
      invalidatesTags: ['service_request_light'],
    }),
  }),
})

export const {
  useGetServiceRequestLightListQuery,
  useGetServiceRequestLightDetailQuery,
  useCreateRequestMutation,
} = serviceRequestLightApi
