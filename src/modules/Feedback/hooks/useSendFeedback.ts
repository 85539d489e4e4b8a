/*
 * Sends feedback through `useKeptSending` and then opens the success or the failure page.
 */
import { useNavigate } from 'react-router'
import { type SentInput, useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useCreateFeedbackMutation } from '../api'
import { pagePaths } from '../config'
import type { CreateFeedbackPayload, FeedbackFlowPayload } from '../types/feedback'
import { useFeedbackTranslation } from './useFeedbackTranslation'

/**
 * The default paths apply only if the whole second argument is left out.
 */
export function useSendFeedback(
  input: SentInput,
  { successPath, failurePath } = { successPath: pagePaths.Success, failurePath: pagePaths.Failure },
) {
  const label = useFeedbackTranslation('CreateFailure')
  const navigate = useNavigate()
  const { sendKept, isSending } = useKeptSending(input, {
    show: isSent => navigate(isSent ? successPath : failurePath),
    failureText: label('Ref: Body'),
  })
  const [createFeedback] = useCreateFeedbackMutation()
  // `withAccessToken` comes after the spread, so it overrides the caller's value and the feedback
  // isn't sent anonymously.
  const sendFeedback = (feedback: CreateFeedbackPayload | FeedbackFlowPayload) =>
    sendKept(() => createFeedback({ ...feedback, withAccessToken: true }))
  return { sendFeedback, isSending }
}
