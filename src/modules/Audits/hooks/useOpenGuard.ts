import { toastFailure } from '@/components/molecules/FailureToast/toastFailure'
import type { Label } from '@/helpers/hooks/useLabel'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { toastLook } from '../helpers/toastLook'
import { hasReferenceLists } from '../offline/keptLists'
import { readWaitingWork } from '../offline/waitingWork'

async function canWork(inviteId: string | undefined) {
  try {
    if ((await bridge.network.status()) || (await hasReferenceLists())) return true
    const work = inviteId ? (await readWaitingWork()).get(inviteId) : undefined
    return Boolean(work?.creation ?? work?.survey)
  } catch (error) {
    logError('The lists of the audits can’t be read', error)
    return false
  }
}

/**
 * Lets the user continue only if the lists for offline work can be loaded or are stored. An audit that was
 * created or answered on this device is stored with its questions.
 */
export const useOpenGuard = (label: Label) => async (proceed: () => void, inviteId?: string) => {
  if (await canWork(inviteId)) proceed()
  else
    toastFailure({
      title: label('Ref: Unsynced error title'),
      text: label('Ref: Unsynced error description'),
      ...toastLook,
      toastId: 'unsynced-data-error-toast',
    })
}
