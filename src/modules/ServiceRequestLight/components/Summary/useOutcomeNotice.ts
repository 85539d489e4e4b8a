/*
 * Builds the success and failure toasts for sending a request, and remembers the failure toast so
 * that a new attempt can take it away.
 */
import { useRef } from 'react'
import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import { toast } from '@/telemetry/toast'
import { useServiceRequestLightTranslation } from '../../hooks/useServiceRequestLightTranslation'

/** The toasts that tell whether a request has been sent. */
export function useOutcomeNotice(tryAgain: () => void) {
  const label = useServiceRequestLightTranslation('Summary')
  // A ref keeps the toast between renders without causing one. It is undefined until the first
  // failure, in which case dismissFailure does nothing.
  const failure = useRef<ReturnType<typeof toastFailure>>(undefined)
  return {
    tellSuccess: () =>
      toast.success(label('Ref: Success title'), {
        toastId: 'create-request-success-toast',
        closeOnClick: true,
        draggable: false,
        closeButton: false,
      }),
    tellFailure: () => {
      failure.current = toastFailure({
        title: label('Ref: Error title'),
        text: label('Ref: Error subtitle'),
        action: { text: label('Ref: Try again'), onClick: tryAgain },
      })
    },
    /** To be called when the request is sent again. */
    dismissFailure: () => {
      if (failure.current) toast.dismiss(failure.current)
    },
  }
}
