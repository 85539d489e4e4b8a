import { getAppSpecificData } from '@/helpers/misc/brand'
import { api, tolvApi } from './tables'

/** The fixed feedback types by their code, in the order in which forms offer them. */
export const feedbackTypes = {
  'Compliment type': '224960000',
  'Feedback type': '224960002',
  'Complaint type': '224960001',
} as const
export type FeedbackTypeName = keyof typeof feedbackTypes

/** The five ratings, worst first: n stars stand for the n-th. */
export const sentimentTypes = [
  { id: '224960004', name: 'Poor' },
  { id: '224960003', name: 'Fair' },
  { id: '224960002', name: 'Good' },
  { id: '224960001', name: 'Very good' },
  { id: '224960000', name: 'Excellent' },
] as const

export const sentimentToFeedback: Record<string, FeedbackTypeName> = {
  224960000: 'Compliment type',
  224960001: 'Compliment type',
  224960002: 'Feedback type',
  224960003: 'Feedback type',
  224960004: 'Complaint type',
}

export interface FeedbackPayload {
  siteId?: string
  title?: string
  comment?: string
  description?: string
  feedbackType?: { id: string; name: string }
  feedbackDate: string
  /** Only `true` sends the feedback in the user's name. */
  withAccessToken?: boolean
  [step: `${string}Id`]: string | undefined
}

const { table, version } = getAppSpecificData({
  default: { table: tolvApi, version: 'v1' },
  lumora: { table: api, version: 'v2' },
})

export const feedbackPath = `/${version}/feedback`

export const feedbackApi = table.injectEndpoints({
  overrideExisting: true,
  endpoints: build => ({
    createFeedback: build.mutation<unknown, FeedbackPayload>({
      query: ({ withAccessToken, ...data }) => ({
        url: feedbackPath,
        method: 'POST',
        data,
        // The form says itself what went wrong, and keeps what was typed.
        opts: { withoutAccessToken: !withAccessToken, useErrorBoundary: false },
      }),
      invalidatesTags: ['feedback'],
    }),
  }),
})

export const { useCreateFeedbackMutation } = feedbackApi
