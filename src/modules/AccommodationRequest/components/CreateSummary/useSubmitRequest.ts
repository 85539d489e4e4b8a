import { useNavigate } from 'react-router'
import { isBrokenOff } from '@/api/isBrokenOff'
import { hasUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { toast } from '@/telemetry/toast'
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

  async function submitRequest() {
    draft.hold()
    const { error } = await createRequest(toCreatePayload(draft.values, isGuestMode))
    if (isBrokenOff(error)) return
    if (error && !draft.isOnPages() && hasUnsentInput()) {
      // Nobody is called away from another form; the next new request begins with this one.
      toast.error(label('Ref: Create error text'))
      return
    }
    if (error || draft.isOnPages()) navigate(error ? pagePaths.CreateError : pagePaths.CreateThankYou)
    if (error) draft.release()
    else draft.restart()
  }
  return { submitRequest, isSending }
}
