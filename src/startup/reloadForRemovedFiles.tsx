import { hasUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { toast } from '@/telemetry/toast'
import { ReloadNotice } from './ReloadNotice'

const RELOADED_FOR = 'reloadedForMissingFile'

/**
 * After an update the server no longer has the files that this page would load next; a new page asks for the new
 * ones. A file that is missing there as well is another fault, and offline nothing would come of a reload.
 */
export function reloadForRemovedFiles() {
  window.addEventListener('vite:preloadError', ({ payload }) => {
    if (!navigator.onLine || sessionStorage.getItem(RELOADED_FOR) === payload.message) return
    if (hasUnsentInput()) {
      toast.error(<ReloadNotice />, { toastId: RELOADED_FOR, autoClose: false, closeOnClick: false })
      return
    }
    sessionStorage.setItem(RELOADED_FOR, payload.message)
    window.location.reload()
  })
}
