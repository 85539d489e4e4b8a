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

interface SentFeedback {
  /** ISO */
  feedbackDate: string
  /** Only `true` sends the feedback in the user's name. */
  withAccessToken?: boolean
}

/** Feedback out of a form. */
export interface CreateFeedbackPayload extends SentFeedback {
  /** Absent where nobody is signed in. */
  siteId?: string
  title: string
  comment: string
  feedbackType: { id: string; name: string }
}

/** The steps of the feedback sentence that offer something out of a list, each with the id of what was chosen. */
export interface FeedbackChoices {
  feedbackTypeId?: string
  serviceTypeId?: string
  areaTypeId?: string
  subjectTypeId?: string
  siteId?: string
}

/** Feedback out of the sentence. */
export interface FeedbackFlowPayload extends SentFeedback, FeedbackChoices {
  description: string
}
