import { lendScreen } from '../lend'

export { useCreateFeedbackMutation } from './api'
export { feedbackTypes, sentimentToFeedback, sentimentTypes } from './types/feedback'

/** A page on which users write to those who look after their site; what a failed sending leaves is there again. */
export const FeedbackForm = lendScreen('Feedback', () => import('./components/Form/Form'))
