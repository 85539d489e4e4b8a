/*
 * Sends a confirmed service request and afterwards updates the user's account. `submitRequest`
 * hands `send` to `useKeptSending`, which works on the draft and reports back through `show`.
 * `send` builds the arguments from the request and the submission, waits for the answer, and then
 * lets `keepInAccount` save the phone number and, if wished, the preferred location.
 */
import { isAborted } from '@/api/isAborted'
import { APP_HOST } from '@/config/settings'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { toSentAttachments } from '@/helpers/images/toSentAttachments'
import { useUpdateUserContextMutation } from '@/modules/Core/api/account/userContextApi'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useCreateServiceRequestMutation } from '../../api/serviceRequestApi'
import { pagePaths } from '../../config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ConfirmStepProps } from './Confirm'

/**
 * What is settled only when the user presses the button; everything else comes from the request.
 */
interface Submission {
  siteId: string
  /** The first line of the description, if the request has a category. */
  categoryLine?: string
  isPreferredLocation: boolean
}

/** Sends the request, and saves the phone number and the preferred location in the account. */
export function useSubmitRequest(request: ConfirmStepProps) {
  const { myLocation, phoneNumber: mobile, description, draft, goToNext } = request
  const site = useSite()
  const label = useServiceRequestTranslation('Failed')
  const [updateUserContext] = useUpdateUserContextMutation()
  const [createServiceRequest] = useCreateServiceRequestMutation()
  // A location with an id is one from the list. It makes the room text superfluous, and only such
  // a location can become the preferred one.
  const isListed = myLocation && 'id' in myLocation

  // Makes one update at most: the number goes along with the location, or alone if it is defined,
  // even when empty. Nothing waits for the outcome, so it can't hold up the request.
  function keepInAccount(isPreferredLocation: boolean) {
    if (isPreferredLocation && isListed && site) {
      const { id, name } = site
      const preferredLocation = { ...myLocation, title: myLocation.title ?? '', site: { id, name } }
      void updateUserContext({ mobile, preferredLocationId: myLocation.id, preferredLocation })
    } else if (mobile !== undefined) void updateUserContext({ mobile })
  }

  async function send({ siteId, categoryLine, isPreferredLocation }: Submission) {
    const answer = await createServiceRequest({
      siteId,
      location: myLocation,
      referenceNumber: 'request_submission_in_progress',
      title: request.title,
      description: categoryLine ? `${categoryLine}\n${description}` : description,
      templateId: request.templateId,
      raisedForId: request.raisedFor.value,
      images: toSentAttachments(request.attachments, ''),
      roomText: isListed ? '' : request.roomText,
      buildingText: request.buildingText,
      category: request.category,
      consumerAppUrlTemplate: APP_HOST + pagePaths.Details,
    })
    // An aborted call leaves the account as it is; after any other answer the account is updated.
    if (!isAborted(answer.error)) keepInAccount(isPreferredLocation)
    return answer
  }

  // The draft is only marked as sent: without its input, the summary would redirect to the form.
  const { sendKept, isSending } = useKeptSending(
    { ...draft, restart: draft.markSent },
    {
      // After a success the draft stays marked as sent, which makes `Confirm` offer the way home.
      // A failure releases it, after the move to the next page.
      show: isCreated => {
        goToNext(isCreated)
        if (!isCreated) draft.release()
      },
      failureText: label('Ref: Tabtitle'),
      callsBack: true,
    },
  )
  return { submitRequest: (submission: Submission) => sendKept(() => send(submission)), isSending }
}
