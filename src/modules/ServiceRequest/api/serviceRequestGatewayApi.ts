/*
 * Adds the endpoints that lie on the main API for either brand: sites, types and templates of
 * requests, the location of an asset, and feedback. The list queries unpack their items from the
 * answer and carry the service_requests tag, so those in use are fetched again after feedback is
 * sent. The asset lookup has no tag and is not affected.
 */
import { requirePresent } from '@/api/requirePresent'
import { api } from '@/api/tables'
import { fillMissing, type Received } from '@/helpers/fillMissing'
import { mockResponse } from '../mocks/mockResponse'

interface ServiceRequestSite {
  id: string
  name: string
}

interface ServiceRequestType {
  id: string
  name: string
}

interface ServiceRequestTemplate {
  id: string
  name: string
  title: string
  description: string
}

/** The location of an asset, found by its code. */
export interface AssetInformation {
  contractId: string
  siteId: string
  roomName: string
  buildingName: string
}

/**
 * Fills single fields that the answer lacks, so that users of an asset need not check for
 * undefined.
 */
const EMPTY_ASSET: AssetInformation = { contractId: '', siteId: '', roomName: '', buildingName: '' }

interface NamedCode {
  id: string
  name: string
}

/**
 * A rating left undefined disappears when the body is turned into JSON, so the server does not
 * receive its key at all.
 */
export interface ServiceRequestFeedbackPayload {
  siteId: string
  serviceRequestId: string
  title: string
  generalSentiment: NamedCode
  staffInteractionRating?: NamedCode
  answerQualityRating?: NamedCode
  efficiencyRating?: NamedCode
  comment: string
  feedbackType: NamedCode
}

/** The form shows a failure itself, so that its input is kept. */
const opts = { useErrorBoundary: 'reportOnly' } as const

export const serviceRequestGatewayApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getServiceRequestsSites: build.query<ServiceRequestSite[], void>({
      query: () => ({
        url: '/v2/servicerequest/sites',
        method: 'GET',
        opts,
        mockData: mockResponse.getServiceRequestsSites,
      }),
      // A missing answer, or one without sites, gives an empty list and not an error.
      transformResponse: (answer: { sites?: ServiceRequestSite[] } | null) => answer?.sites ?? [],
      providesTags: ['service_requests'],
    }),

    getTemplates: build.query<ServiceRequestTemplate[], { siteId: string; assetTypeId: string }>({
      // Passes no opts, unlike the sites and types, so a failure here is not marked as one that
      // the form shows itself.
      query: params => ({
        url: '/v2/servicerequest/templates',
        method: 'GET',
        params,
        mockData: mockResponse.getTemplates,
      }),
      transformResponse: (answer: { data?: ServiceRequestTemplate[] } | null) => answer?.data ?? [],
      providesTags: ['service_requests'],
    }),

    getServiceRequestsTypes: build.query<ServiceRequestType[], { siteId: string }>({
      query: params => ({
        url: '/v2/servicerequest/requesttypes',
        method: 'GET',
        params,
        opts,
        mockData: mockResponse.getServiceRequestTypes,
      }),
      // Absent types read as an empty list, as with the sites, so a caller cannot tell them from a
      // site that has none.
      transformResponse: (answer: { serviceRequestTypes?: ServiceRequestType[] } | null) =>
        answer?.serviceRequestTypes ?? [],
      providesTags: ['service_requests'],
    }),

    getAssetInformation: build.query<AssetInformation, string>({
      // The argument is the bare code, which also makes it the cache key, so each code has its own
      // entry. It is wrapped here to be sent as a parameter.
      query: code => ({
        url: '/v1/servicerequest/asset',
        method: 'GET',
        params: { code },
        opts,
        mockData: mockResponse.getAssetInformation,
      }),
      // The answer as a whole goes through requirePresent first, so the empty defaults stand in
      // only for single fields and not for an asset that is missing altogether.
      transformResponse: (answer: Received<AssetInformation> | null) =>
        fillMissing(requirePresent(answer), EMPTY_ASSET),
    }),

    feedback: build.mutation<unknown, ServiceRequestFeedbackPayload>({
      // The date is set when the call is made, in UTC, and callers do not supply it. Where the
      // list of requests lies on the same API, the tag makes it load again, which brings
      // isFeedbackSubmitted up to date.
      query: feedback => ({
        url: '/v2/feedback',
        method: 'POST',
        data: { ...feedback, feedbackDate: new Date().toISOString() },
        opts,
      }),
      invalidatesTags: ['service_requests'],
    }),
  }),
})

export const {
  useGetServiceRequestsSitesQuery,
  useGetServiceRequestsTypesQuery,
  useLazyGetAssetInformationQuery,
  useLazyGetServiceRequestsSitesQuery,
  useFeedbackMutation,
} = serviceRequestGatewayApi
