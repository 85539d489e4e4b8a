import { APP_HOST } from '@/config/settings'
import { useUpdateUserContextMutation } from '@/modules/Core/api/account/userContextApi'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useCreateServiceRequestMutation } from '../../api/serviceRequestApi'
import { pagePaths } from '../../config'
import { dropLeftDraft, getDraft, isOnPagesOf } from '../../helpers/requestDraft'
import { toSentAttachments } from '../../helpers/toSentAttachments'
import type { ConfirmStepProps } from './Confirm'

interface Submission {
  siteId: string
  /** The first line of the description, where the request has a category. */
  categoryLine?: string
  isPreferredLocation: boolean
}

/** Sends the request and keeps the phone number and the place in the account. */
export function useSubmitRequest(request: ConfirmStepProps) {
  const site = useSite()
  const [createServiceRequest] = useCreateServiceRequestMutation()
  const [updateUserContext] = useUpdateUserContextMutation()

  function keepInAccount(isPreferredLocation: boolean) {
    const { myLocation, phoneNumber: mobile } = request
    const isListed = myLocation && 'id' in myLocation
    if (isPreferredLocation && isListed && site) {
      const { id, name } = site
      const preferredLocation = { ...myLocation, title: myLocation.title ?? '', site: { id, name } }
      void updateUserContext({ mobile, preferredLocationId: myLocation.id, preferredLocation })
    } else if (mobile !== undefined) void updateUserContext({ mobile })
  }

  return async ({ siteId, categoryLine, isPreferredLocation }: Submission) => {
    const { myLocation, description, attachments, raisedFor, goToNext, isSending, setSending } = request
    if (isSending) return
    setSending(true)
    const { error } = await createServiceRequest({
      siteId,
      location: myLocation,
      referenceNumber: 'request_submission_in_progress',
      title: request.title,
      description: categoryLine ? `${categoryLine}\n${description}` : description,
      templateId: request.templateId,
      raisedForId: raisedFor.value,
      images: toSentAttachments(attachments, ''),
      roomText: myLocation && 'id' in myLocation ? '' : request.roomText,
      buildingText: request.buildingText,
      category: request.category,
      consumerAppUrlTemplate: APP_HOST + pagePaths.Details,
    })
    keepInAccount(isPreferredLocation)
    const isWaitedFor = isOnPagesOf(getDraft())
    setSending(false)
    // Who has gone elsewhere meanwhile is called back only to a request that did not get through.
    if (error || isWaitedFor) goToNext(!error)
    else dropLeftDraft()
  }
}
