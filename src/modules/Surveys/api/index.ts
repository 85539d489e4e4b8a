import { api, tolvApi } from '@/api/tables'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { getFeedRequest, IContentType, readFeed } from '@/modules/Content/frontDoor'
import { isLumora } from '@/modules/Core/helpers/brands'
import { mockResponse } from '../mocks/mockResponse'
import type { SurveyRecord, SurveySubmission } from '../types/survey'
import { readSurveys, toVendorSurvey } from './readSurveys'

const surveysConfig = () => getAppSpecificData({ default: { api: tolvApi }, lumora: { api } })

interface SurveysArguments {
  siteId: string
  contractId?: string
  languageCode: string
}

/** How many days before and after today the feed is searched for the vendor's surveys. */
const DAYS = 240

const getListRequest = (siteId: string) => ({
  url: '/v2/survey/list',
  method: 'GET',
  params: { siteId },
  mockData: mockResponse.getSurveyList,
})

export const surveysApi = surveysConfig().api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    /**
     * The outside vendor's surveys and, for one brand, the site's own. If only the latter fail to load, the
     * others are still shown.
     */
    getSurveys: build.query<SurveyRecord[], SurveysArguments>({
      async queryFn(site, _api, _options, baseQuery) {
        const feed = await baseQuery(getFeedRequest({ ...site, days: DAYS }))
        if (feed.error) return { error: feed.error }
        const vendorSurveys = readFeed(feed.data)
          .filter(({ type }) => type === IContentType.INMOMENT_SURVEY)
          .map(toVendorSurvey)
        if (!isLumora()) return { data: vendorSurveys }

        const own = await baseQuery({
          ...getListRequest(site.siteId),
          opts: { useErrorBoundary: 'reportOnly' },
        })
        if (own.error && vendorSurveys.length === 0) return { error: own.error }
        return { data: [...vendorSurveys, ...readSurveys(own.data)] }
      },
      providesTags: ['surveys'],
    }),

    /** One of the site's own surveys; null if it has none with this id. */
    getSurvey: build.query<SurveyRecord | null, { id: string; siteId: string }>({
      query: ({ siteId }) => getListRequest(siteId),
      transformResponse: (answer, _meta, { id }) =>
        readSurveys(answer).find(survey => survey.id === id) ?? null,
      providesTags: (_result, _error, { id }) => [{ type: 'surveys', id }],
    }),

    postSurveyData: build.mutation<unknown, SurveySubmission>({
      query: data => ({
        url: '/v2/survey',
        method: 'POST',
        data,
        // The error page must not replace the form, whose answers are needed for a retry.
        opts: { useErrorBoundary: 'reportOnly' },
      }),
    }),
  }),
})

export const { useGetSurveysQuery, useGetSurveyQuery, usePostSurveyDataMutation } = surveysApi
