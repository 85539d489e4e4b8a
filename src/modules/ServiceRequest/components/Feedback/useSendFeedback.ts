/*
 * Turns a rated form into the payload for the gateway, sends it, and then updates the cached
 * request. The hook gathers the site, the texts and the mutation, and returns the function that
 * does the sending.
 */
import { useSite } from '@/modules/Core/hooks/useSite'
import { useAppDispatch } from '@/store/hooks'
import { changeRequest } from '../../api/serviceRequestApi'
import { useFeedbackMutation } from '../../api/serviceRequestGatewayApi'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { getFeedbackType, type RatedFeedbackForm } from './toFeedback'

/** Sends the rating, and marks the cached request as rated. */
export function useSendFeedback(serviceRequestId: string) {
  const label = useServiceRequestTranslation('RequestFeedback')
  const dispatch = useAppDispatch()
  const siteId = useSite()?.id ?? ''
  const [send] = useFeedbackMutation()

  // The form has to be rated, because the feedback type is derived from the general sentiment. A
  // comment that is undefined or empty is replaced with the "no_comment" text.
  return async (form: RatedFeedbackForm, referenceNumber: string) => {
    const result = await send({
      siteId,
      serviceRequestId,
      title: label('Ref: Feedback title', { replace: { ref: referenceNumber } }),
      generalSentiment: form.generalSentiment,
      staffInteractionRating: form.staffInteractionRating,
      answerQualityRating: form.answerQualityRating,
      efficiencyRating: form.efficiencyRating,
      comment: form.comment || label('no_comment'),
      feedbackType: getFeedbackType(form.generalSentiment),
    })
    // Only done after success, so that a request whose rating failed is not marked as rated.
    if (!result.error) dispatch(changeRequest(serviceRequestId, () => ({ isFeedbackSubmitted: true })))
    // A failure is returned in the result, which lets the caller choose what to show.
    return result
  }
}
