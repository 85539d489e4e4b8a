import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import type { Label } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { toastLook } from '../helpers/toastLook'
import { hasReferenceLists } from '../offline/keptLists'

async function canWork() {
  try {
    return (await bridge.network.status()) || (await hasReferenceLists())
  } catch (error) {
    logError('The lists of the audits can’t be read', error)
    return false
  }
}

/** Lets the user go on only where the device has what that needs, from the server or from an earlier visit. */
export const useOpenGuard = (label: Label) => async (proceed: () => void) => {
  if (await canWork()) proceed()
  else
    toastFailure({
      title: label('Ref: Unsynced error title'),
      text: label('Ref: Unsynced error description'),
      ...toastLook,
      toastId: 'unsynced-data-error-toast',
    })
}
