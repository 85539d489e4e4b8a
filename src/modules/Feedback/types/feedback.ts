/** The server's codes for the fixed feedback types, in the order of the forms' options. */
export const feedbackTypes = {
  'Compliment type': '224960000',
  'Feedback type': '224960002',
  'Complaint type': '224960001',
} as const
export type FeedbackTypeName = keyof typeof feedbackTypes

/** The ratings from one star to five. */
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
  /** Unless this is true, the feedback is anonymous. */
  withAccessToken?: boolean
}

/** The payload of the simple forms. */
export interface CreateFeedbackPayload extends SentFeedback {
  /** Undefined if nobody is signed in. */
  siteId?: string
  title: string
  comment: string
  feedbackType: { id: string; name: string }
}

/** The id that was chosen in each step of the sentence form. */
export interface FeedbackChoices {
  feedbackTypeId?: string
  serviceTypeId?: string
  areaTypeId?: string
  subjectTypeId?: string
  siteId?: string
}

/** The payload of the sentence form. */
export interface FeedbackFlowPayload extends SentFeedback, FeedbackChoices {
  description: string
}
