import { MINUTE } from '@/config/constants'
import { hasUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { hasKeptInput } from '@/helpers/keptInput'
import { toast } from '@/telemetry/toast'
import { ReloadNotice } from './ReloadNotice'

const RELOAD = 'reloadForMissingFiles'

interface Reload {
  at: number
  missingFiles: string[]
}

const readLastReload = () =>
  JSON.parse(sessionStorage.getItem(RELOAD) ?? '{"at":0,"missingFiles":[]}') as Reload

const keepReload = (reload: Reload) => sessionStorage.setItem(RELOAD, JSON.stringify(reload))

/**
 * After an update the server no longer has the files that this page would load next; a new page asks for the new
 * ones. What is missing there as well is another fault, and offline nothing would come of a reload.
 */
export function reloadForRemovedFiles() {
  window.addEventListener('vite:preloadError', ({ payload: { message } }) => {
    if (!navigator.onLine) return
    const { at, missingFiles } = readLastReload()
    const isOtherFault = missingFiles.includes(message) || Date.now() - at < MINUTE
    if (!isOtherFault && (hasUnsentInput() || hasKeptInput())) {
      toast.error(<ReloadNotice />, { toastId: RELOAD, autoClose: false, closeOnClick: false })
      return
    }
    keepReload({
      at: isOtherFault ? at : Date.now(),
      missingFiles: [...new Set([...missingFiles, message])],
    })
    if (!isOtherFault) window.location.reload()
  })
}
