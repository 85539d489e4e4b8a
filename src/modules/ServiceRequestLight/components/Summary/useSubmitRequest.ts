/*
 * Checks the draft, sends it and deals with the outcome. The sending runs through useKeptSending,
 * which gets the draft's functions and calls show with the result. Success and failure act
 * differently depending on whether the user is still on the form or the summary at that time, so
 * the path is read when the outcome arrives.
 */
import { useNavigate } from 'react-router'
import { isPlainPhoneNumber } from '@/components/atoms/Form/phoneRules'
import { history } from '@/helpers/history'
import { INCOMPLETE } from '@/helpers/hooks/useIncompleteForm'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useCreateRequestMutation } from '../../api/serviceRequestLightApi'
import { pagePaths } from '../../config'
import { removeServiceRequestLight } from '../../helpers/savedForm'
import type { RequestDraft } from '../../hooks/useRequestDraft'
import { useServiceRequestLightSetupOptionValue } from '../../hooks/useServiceRequestLightSetupOption'
import type { ServiceRequestLightForm } from '../../types/serviceRequestLight'
import { useOutcomeNotice } from './useOutcomeNotice'

/**
 * Spaces alone don't count as a title or description.
 */
const isComplete = ({ title, phoneNumber, description }: ServiceRequestLightForm) =>
  title.trim() !== '' && description.trim() !== '' && isPlainPhoneNumber(phoneNumber)

const isOnForm = () => [pagePaths.Create, pagePaths.Summary].includes(history.location.pathname)

export function useSubmitRequest({ form, ...draft }: RequestDraft) {
  const navigate = useNavigate()
  const siteId = useSite()?.id ?? ''
  const serviceHelpdeskEmail = useServiceRequestLightSetupOptionValue('serviceHelpdeskEmail').value ?? ''
  const siteLanguageIsoCode = useServiceRequestLightSetupOptionValue('siteLanguageIsoCode').value ?? ''
  const [createRequest] = useCreateRequestMutation()
  // Uses the shared history and not navigate, so that the action doesn't depend on the summary
  // page still being mounted when the toast is clicked.
  const notice = useOutcomeNotice(() => {
    history.push(pagePaths.Create)
    draft.release()
  })

  const { sendKept, isSending } = useKeptSending(draft, {
    show: isSent => {
      if (isSent) {
        // The saved copy is dropped wherever the user is by now, but only someone still on the
        // form or summary is taken to the list.
        void removeServiceRequestLight()
        if (isOnForm()) navigate(pagePaths.Module)
        return
      }
      notice.tellFailure()
      // If the user has left the form, the input is kept until they start another request.
      if (isOnForm()) draft.release()
    },
  })

  async function submitRequest() {
    // A summary that was opened by its address has an empty form.
    if (!isComplete(form)) {
      navigate(pagePaths.Create, INCOMPLETE)
      return
    }
    // The payload has no affectedPerson; the value of the chosen option goes out as raisedForId
    // instead.
    const { affectedPerson, ...details } = form
    await sendKept(async () => {
      notice.dismissFailure()
      const answer = await createRequest({
        ...details,
        siteId,
        raisedForId: affectedPerson.value,
        applicationName: 'Kestra',
        serviceHelpdeskEmail,
        siteLanguageIsoCode,
      })
      // The answer is returned in either case, since useKeptSending needs it to tell the outcome.
      // Failure is reported in show, not here.
      if (!answer.error) notice.tellSuccess()
      return answer
    })
  }
  return { submitRequest, isSending }
}
