import { lendScreen } from '../lend'

export { useCreateFeedbackMutation } from './api'
export { feedbackTypes, sentimentToFeedback, sentimentTypes } from './types/feedback'

/** A message form for the pages of other modules. After a failure it still has the user's input. */
export const FeedbackForm = lendScreen('Feedback', () => import('./components/Form/Form'))
