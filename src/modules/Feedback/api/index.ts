/*
 * Adds the feedback calls to the API table that the app's configuration picks. Four queries share
 * one builder and fetch the lists behind the blanks of the sentence form, while one mutation posts
 * the finished feedback of either form. Failures are reported without the error page, so the
 * calling form has to handle them.
 */
import type { ApiBaseQueryArgs, MockResponse } from '@/api/types'
import { mockResponse } from '../mocks/mockResponse'
import type { CreateFeedbackPayload, FeedbackFlowPayload } from '../types/feedback'
import type {
  FeedbackAreaType,
  FeedbackServiceType,
  FeedbackSubjectType,
  FeedbackType,
} from '../types/feedbackFlow'
import { getFeedbackModuleConfig } from './getFeedbackModuleConfig'

/**
 * Read once, on import: the app's name must be set before this module loads, which is why the
 * tests stub it in `vi.hoisted`.
 */
const { api, version } = getFeedbackModuleConfig()
const feedbackPath = `/${version}/feedback`

/** `name` is the list's key in the answer. The form itself shows a failure, instead of the error page. */
const listOf = <Option extends FeedbackType>(name: string, path: string, mockData: MockResponse) => ({
  query: (): ApiBaseQueryArgs => ({
    url: `${feedbackPath}/${path}`,
    method: 'GET',
    opts: { useErrorBoundary: 'reportOnly' },
    mockData,
  }),
  // A null answer or a missing list becomes [], and options that are null or nameless are dropped.
  // An empty list makes its step leave the sentence.
  transformResponse: (answer: Record<string, (Option | null)[] | null> | null) =>
    (answer?.[name] ?? []).filter(option => option !== null && Boolean(option.name)) as Option[],
  providesTags: ['feedback' as const],
})

export const feedbackApi = api.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    getFeedbackTypes: build.query<FeedbackType[], void>(
      listOf('feedbackTypes', 'feedbacktypes', mockResponse.getFeedbackTypes),
    ),
    getServiceTypes: build.query<FeedbackServiceType[], void>(
      listOf('serviceRequestTypes', 'servicetypes', mockResponse.getServiceTypes),
    ),
    getAreaTypes: build.query<FeedbackAreaType[], void>(
      listOf('areaTypes', 'areatypes', mockResponse.getAreaTypes),
    ),
    getSubjectTypes: build.query<FeedbackSubjectType[], void>(
      listOf('subjectTypes', 'subjecttypes', mockResponse.getSubjectTypes),
    ),

    createFeedback: build.mutation<unknown, CreateFeedbackPayload | FeedbackFlowPayload>({
      // `withAccessToken` only steers the request and is taken out of the posted data; leaving it
      // out sends the call without a token.
      query: ({ withAccessToken, ...data }) => ({
        url: feedbackPath,
        method: 'POST',
        data,
        // The form shows the failure itself, and keeps the input.
        opts: { withoutAccessToken: !withAccessToken, useErrorBoundary: 'reportOnly' },
      }),
      invalidatesTags: ['feedback'],
    }),
  }),
})

export const { useCreateFeedbackMutation } = feedbackApi
