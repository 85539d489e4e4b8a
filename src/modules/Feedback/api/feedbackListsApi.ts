/*
 * Adds the queries for the option lists of the feedback form to the shared feedback API. Each is
 * built by `listOf`, which requests a path and takes the list out of the answer.
 */
import { feedbackApi, feedbackPath } from '@/api/feedbackApi'
import type { MockResponse } from '@/api/types'
import { readItems } from '@/helpers/readItems'
import { mockResponse } from '../mocks/mockResponse'
import type { FeedbackOption } from '../types/feedbackOption'

/**
 * The answer, a list in it and a single option may each be null.
 */
type ListAnswer = Record<string, (FeedbackOption | null)[] | null> | null

/** A list stands in its answer under a name of its own; the form around it says when it did not come. */
const listOf = (name: string, path: string, mockData: MockResponse) => ({
  query: () => ({
    url: `${feedbackPath}/${path}`,
    method: 'GET',
    opts: { useErrorBoundary: false },
    mockData,
  }),
  // Options without a name are dropped, since they would leave a choice without text.
  transformResponse: (answer: ListAnswer) => readItems(answer?.[name]).filter(option => option.name),
  providesTags: ['feedback' as const],
})

export const feedbackListsApi = feedbackApi.injectEndpoints({
  overrideExisting: true,
  // The name in the answer can differ from the path by more than capitals, as with
  // "serviceRequestTypes" and "servicetypes", so neither can be derived from the other.
  endpoints: build => ({
    getFeedbackTypes: build.query<FeedbackOption[], void>(
      listOf('feedbackTypes', 'feedbacktypes', mockResponse.getFeedbackTypes),
    ),
    getServiceTypes: build.query<FeedbackOption[], void>(
      listOf('serviceRequestTypes', 'servicetypes', mockResponse.getServiceTypes),
    ),
    getAreaTypes: build.query<FeedbackOption[], void>(
      listOf('areaTypes', 'areatypes', mockResponse.getAreaTypes),
    ),
    getSubjectTypes: build.query<FeedbackOption[], void>(
      listOf('subjectTypes', 'subjecttypes', mockResponse.getSubjectTypes),
    ),
  }),
})
