import { useRef } from 'react'
import { useNavigate } from 'react-router'
import { isBrokenOff } from '@/api/isBrokenOff'
import { isPlainPhoneNumber } from '@/components/atoms/Form/phoneRules'
import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import { history } from '@/helpers/history'
import { getInput } from '@/helpers/keptInput'
import { useSite } from '@/modules/Core/hooks/useSite'
import { toast } from '@/telemetry/toast'
import { useCreateRequestMutation } from '../../api/serviceRequestLightApi'
import { modulePath, pagePaths } from '../../config'
import { removeServiceRequestLight } from '../../helpers/savedForm'
import type { RequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestLightSetupOptionValue } from '../../hooks/useServiceRequestLightSetupOption'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'
import type { ServiceRequestLightForm } from '../../types/serviceRequestLight'

const isComplete = ({ title, phoneNumber, description }: ServiceRequestLightForm) =>
  title.trim() !== '' && description.trim() !== '' && isPlainPhoneNumber(phoneNumber)

/** Sends the request once, and tells what came of it. */
export function useSubmitRequest({ form, ...draft }: RequestDraft) {
  const label = useServiceRequestLightTranslation('Summary')
  const navigate = useNavigate()
  const siteId = useSite()?.id ?? ''
  const serviceHelpdeskEmail = useServiceRequestLightSetupOptionValue('serviceHelpdeskEmail').value ?? ''
  const siteLanguageIsoCode = useServiceRequestLightSetupOptionValue('siteLanguageIsoCode').value ?? ''
  const [createRequest, { isLoading: isSending }] = useCreateRequestMutation({ fixedCacheKey: modulePath })

  const failureToast = useRef<ReturnType<typeof toastFailure>>(undefined)

  const tellFailure = () => {
    failureToast.current = toastFailure({
      title: label('Ref: Error title'),
      text: label('Ref: Error subtitle'),
      action: { text: label('Ref: Try again'), onClick: () => history.push(pagePaths.Create) },
    })
  }

  const tellSuccess = () =>
    toast.success(label('Ref: Success title'), {
      toastId: 'create-request-success-toast',
      closeOnClick: true,
      draggable: false,
      closeButton: false,
    })

  async function submitRequest() {
    // After a reload the form may be empty.
    if (!isComplete(form)) {
      navigate(pagePaths.Create, { state: { isIncomplete: true } })
      return
    }
    if (failureToast.current) toast.dismiss(failureToast.current)
    draft.hold()
    const { affectedPerson, ...details } = form
    const { error } = await createRequest({
      ...details,
      siteId,
      raisedForId: affectedPerson.value,
      applicationName: 'Kestra',
      serviceHelpdeskEmail,
      siteLanguageIsoCode,
    })
    if (isBrokenOff(error)) return
    if (error) {
      tellFailure()
      // Who has left finds the form by "Try again".
      if (draft.isOnPages()) draft.release()
      return
    }
    tellSuccess()
    const hasBegunAnother = !getInput(modulePath)?.isHeld
    if (hasBegunAnother) return
    if ([pagePaths.Create, pagePaths.Summary].includes(history.location.pathname)) navigate(pagePaths.Module)
    draft.restart()
    void removeServiceRequestLight()
  }
  return { submitRequest, isSending }
}
