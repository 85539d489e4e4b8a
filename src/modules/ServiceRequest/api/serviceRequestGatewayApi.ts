import { api } from '@/api/tables'
import { mockResponse } from '../mocks/mockResponse'

export interface ServiceRequestSite {
  id: string
  name: string
}

export interface ServiceRequestType {
  id: string
  name: string
}

export interface ServiceRequestTemplate {
  id: string
  name: string
  title: string
  description: string
}

/** Where an asset stands, by the code on it. */
export interface AssetInformation {
  contractId: string
  siteId: string
  roomName: string
  buildingName: string
}

interface NamedCode {
  id: string
  name: string
}

export interface ServiceRequestFeedback {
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

type Answer<Member extends string, Item> = Partial<Record<Member, Item[]>> | null | undefined

export const serviceRequestGatewayApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getServiceRequestsSites: build.query<ServiceRequestSite[], void>({
      async queryFn(_argument, _api, _options, baseQuery) {
        const { data } = await baseQuery({
          url: '/v2/servicerequest/sites',
          method: 'GET',
          mockData: mockResponse.getServiceRequestsSites,
        })
        return { data: (data as Answer<'sites', ServiceRequestSite>)?.sites ?? [] }
      },
      providesTags: ['service_requests'],
    }),

    getTemplates: build.query<ServiceRequestTemplate[], { siteId: string; assetTypeId: string }>({
      async queryFn(params, _api, _options, baseQuery) {
        const { data } = await baseQuery({
          url: '/v2/servicerequest/templates',
          method: 'GET',
          params,
          mockData: mockResponse.getTemplates,
        })
        return { data: (data as Answer<'data', ServiceRequestTemplate>)?.data ?? [] }
      },
      providesTags: ['service_requests'],
    }),

    getServiceRequestsTypes: build.query<ServiceRequestType[], { siteId: string }>({
      async queryFn(params, _api, _options, baseQuery) {
        const { data } = await baseQuery({
          url: '/v2/servicerequest/requesttypes',
          method: 'GET',
          params,
          mockData: mockResponse.getServiceRequestTypes,
        })
        return {
          data: (data as Answer<'serviceRequestTypes', ServiceRequestType>)?.serviceRequestTypes ?? [],
        }
      },
      providesTags: ['service_requests'],
    }),

    getAssetInformation: build.query<AssetInformation, string>({
      query: code => ({
        url: '/v1/servicerequest/asset',
        method: 'GET',
        params: { code },
        mockData: mockResponse.getAssetInformation,
      }),
    }),

    feedback: build.mutation<unknown, ServiceRequestFeedback>({
      query: feedback => ({
        url: '/v2/feedback',
        method: 'POST',
        data: { ...feedback, feedbackDate: new Date().toISOString() },
      }),
      invalidatesTags: ['service_requests'],
    }),
  }),
})

export const {
  useGetServiceRequestsSitesQuery,
  useGetServiceRequestsTypesQuery,
  useLazyGetAssetInformationQuery,
  useFeedbackMutation,
} = serviceRequestGatewayApi
