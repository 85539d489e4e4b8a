import { isBrokenOff } from '@/api/isBrokenOff'
import { APP_HOST } from '@/config/settings'
import { hasUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { toSentAttachments } from '@/helpers/images/toSentAttachments'
import { useUpdateUserContextMutation } from '@/modules/Core/api/account/userContextApi'
import { useSite } from '@/modules/Core/hooks/useSite'
import { toast } from '@/telemetry/toast'
import { useCreateServiceRequestMutation } from '../../api/serviceRequestApi'
import { pagePaths } from '../../config'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ConfirmStepProps } from './Confirm'

interface Submission {
  siteId: string
  /** The first line of the description, where the request has a category. */
  categoryLine?: string
  isPreferredLocation: boolean
}

/** Sends the request and keeps the phone number and the place in the account. */
export function useSubmitRequest(request: ConfirmStepProps) {
  const { myLocation, phoneNumber: mobile, description, pathToDescribe, draft, goToNext } = request
  const site = useSite()
  const label = useServiceRequestTranslation('Failed')
  const [updateUserContext] = useUpdateUserContextMutation()
  const [createServiceRequest, { isLoading: isSending }] = useCreateServiceRequestMutation({
    fixedCacheKey: pathToDescribe,
  })
  const isListed = myLocation && 'id' in myLocation

  function keepInAccount(isPreferredLocation: boolean) {
    if (isPreferredLocation && isListed && site) {
      const { id, name } = site
      const preferredLocation = { ...myLocation, title: myLocation.title ?? '', site: { id, name } }
      void updateUserContext({ mobile, preferredLocationId: myLocation.id, preferredLocation })
    } else if (mobile !== undefined) void updateUserContext({ mobile })
  }

  /** Who has gone elsewhere meanwhile is called back only to a failure, and not away from another form. */
  function showOutcome(isCreated: boolean) {
    const isWaitedFor = draft.isOnPages()
    if (!isCreated && !isWaitedFor && hasUnsentInput()) {
      // The draft stays held until the user comes back to it.
      toast.error(label('Ref: Tabtitle'))
      return
    }
    if (isWaitedFor || !isCreated) goToNext(isCreated)
    draft.release()
  }

  async function submitRequest({ siteId, categoryLine, isPreferredLocation }: Submission) {
    draft.hold()
    const { error } = await createServiceRequest({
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
    if (isBrokenOff(error)) {
      draft.release()
      return
    }
    keepInAccount(isPreferredLocation)
    showOutcome(!error)
  }
  return { submitRequest, isSending }
}
