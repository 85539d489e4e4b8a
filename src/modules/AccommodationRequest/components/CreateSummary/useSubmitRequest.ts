import { useNavigate } from 'react-router'
import { useKeptSending } from '@/helpers/hooks/useKeptSending'
import { useCreateAccommodationRequestMutation } from '../../api/accommodationRequestApi'
import { modulePath, pagePaths } from '../../config'
import { toCreatePayload } from '../../helpers/toCreatePayload'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useGuestRequestMode } from '../../hooks/useGuestRequestMode'
import type { useRequestDraft } from '../../hooks/useRequestDraft'

/** Sends the request once and shows what came of it. */
export function useSubmitRequest(draft: ReturnType<typeof useRequestDraft>) {
  const label = useAccommodationRequestTranslation('CreateError')
  const navigate = useNavigate()
  const isGuestMode = useGuestRequestMode()
  const [createRequest, { isLoading: isSending }] = useCreateAccommodationRequestMutation({
    fixedCacheKey: modulePath,
  })
  const sendKept = useKeptSending(draft, {
    show: isSent => {
      // From the thanks, the way back would lead to a summary that can be sent again, without a comment.
      navigate(isSent ? pagePaths.CreateThankYou : pagePaths.CreateError, { replace: isSent })
      if (!isSent) draft.release()
    },
    failureText: label('Ref: Create error text'),
    callsBack: true,
  })
  const submitRequest = () => sendKept(() => createRequest(toCreatePayload(draft.values, isGuestMode)))
  return { submitRequest, isSending }
}
