import { useNavigate } from 'react-router'
import { type FeedbackPayload, useCreateFeedbackMutation } from '@/api/feedbackApi'
import type { useKeptInput } from '@/helpers/hooks/useKeptInput'
import { toast } from '@/telemetry/toast'
import { useFeedbackTranslation } from './useFeedbackTranslation'

interface Sending {
  /** What the form has kept; it is emptied once the feedback has arrived. */
  input: Pick<ReturnType<typeof useKeptInput>, 'hold' | 'restart' | 'isOnPages'>
  successPath: string
  failurePath: string
}

/** Sends a form's feedback in the user's name and leads to the notice that says what came of it. */
export function useSendFeedback({ input, successPath, failurePath }: Sending) {
  const label = useFeedbackTranslation('CreateFailure')
  const navigate = useNavigate()
  // Under a name, since the screen may be built anew while the call runs.
  const [createFeedback, { isLoading: isSending }] = useCreateFeedbackMutation({ fixedCacheKey: failurePath })

  async function sendFeedback(feedback: FeedbackPayload) {
    input.hold()
    const { error } = await createFeedback({ ...feedback, withAccessToken: true })
    if (input.isOnPages()) navigate(error ? failurePath : successPath)
    else if (error) toast.error(label('Ref: Body'))
    if (!error) input.restart()
  }
  return { sendFeedback, isSending }
}
