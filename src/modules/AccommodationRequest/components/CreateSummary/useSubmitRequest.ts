/*
 * Sends the draft as a new request and leads the user to the result. `useKeptSending` runs the
 * call and reports the outcome through `show`, which opens either the thank-you page or the error
 * page.
 */
import { useNavigate } from 'react-router'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useCreateAccommodationRequestMutation } from '../../api/accommodationRequestApi'
import { pagePaths } from '../../config'
import { toCreatePayload } from '../../helpers/toCreatePayload'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useGuestRequestMode } from '../../hooks/useGuestRequestMode'
import type { useRequestDraft } from '../../hooks/useRequestDraft'

export function useSubmitRequest(draft: ReturnType<typeof useRequestDraft>) {
  const label = useAccommodationRequestTranslation('CreateError')
  const navigate = useNavigate()
  const isGuestMode = useGuestRequestMode()
  const [createRequest] = useCreateAccommodationRequestMutation()
  const { sendKept, isSending } = useKeptSending(draft, {
    show: isSent => {
      // `replace`, as the summary has lost its input: going back to it, the user could send an empty request.
      navigate(isSent ? pagePaths.CreateThankYou : pagePaths.CreateError, { replace: isSent })
      // After a failure the draft is no longer held once the error page has been opened, so the
      // form can clear it again when the user leaves.
      if (!isSent) draft.release()
    },
    failureText: label('Ref: Create error text'),
    callsBack: true,
  })
  // The payload is built from the draft as it was when the summary last rendered, and depends on
  // guest mode.
  const submitRequest = () => sendKept(() => createRequest(toCreatePayload(draft.values, isGuestMode)))
  return { submitRequest, isSending }
}
