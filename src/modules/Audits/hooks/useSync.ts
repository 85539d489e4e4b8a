import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import type { Label } from '@/helpers/hooks/useLabel'
import { toast } from '@/telemetry/toast'
import { useSynchroniseMutation } from '../api/auditsApi'
import { toastLook } from '../helpers/toastLook'

/** Synchronises the device with the server, and shows the outcome. */
export function useSync(label: Label) {
  const [synchronise, { isLoading }] = useSynchroniseMutation()

  const onFetchData = async () => {
    const { error } = await synchronise()
    if (!error) toast.success(label('Ref: sync success'), toastLook)
    else
      toastFailure({
        title: label('Ref: sync error'),
        text: label('Ref: sync error details'),
        // On a phone, the toast covers the button.
        action: { text: label('retry', { textTransform: 'capitalize' }), onClick: () => void onFetchData() },
        ...toastLook,
      })
  }
  return { onFetchData, isLoading }
}
