import { MINUTE, SECOND } from '@/config/constants'
import { hasUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { hasKeptInput } from '@/helpers/keptInput'
import { loadToastLibrary, toast } from '@/telemetry/toast'
import { ReloadNotice } from './ReloadNotice'

const RELOAD = 'reloadForMissingFiles'
/** After that, what looked like leaving was a download. */
const TIME_TO_LEAVE = 10 * SECOND

interface Reload {
  at: number
  missingFiles: string[]
}

const readLastReload = () =>
  JSON.parse(sessionStorage.getItem(RELOAD) ?? '{"at":0,"missingFiles":[]}') as Reload

const keepReload = (reload: Reload) => sessionStorage.setItem(RELOAD, JSON.stringify(reload))

/** Safari doesn't name the file; an update removes the page's main script as well. */
const findFile = (message: string) =>
  message.split(' ').find(word => /^(\w+:\/)?\//.test(word)) ??
  document.querySelector<HTMLScriptElement>('script[type=module][src]')?.src ??
  ''

/** Undefined without an answer that tells. Some hosts have a web page for whatever they don't find. */
async function isOnServer(file: string) {
  try {
    const { ok, status, headers } = await fetch(file, { method: 'HEAD', cache: 'no-store' })
    if (ok) return !headers.get('content-type')?.includes('html')
    return [404, 410].includes(status) ? false : undefined
  } catch {
    return undefined
  }
}

const failedBefore = new Set<string>()
let isOffering = false
let lastLeaving = -TIME_TO_LEAVE

/** Leaves it to the user, whose notice needs a file of its own. */
async function offerReload() {
  isOffering = true
  if (await loadToastLibrary())
    toast.error(<ReloadNotice />, { toastId: RELOAD, autoClose: false, closeOnClick: false })
  isOffering = false
}

async function startAnewFor(file: string) {
  const isRepeated = failedBefore.has(file)
  failedBefore.add(file)
  const isThere = await isOnServer(file)
  // Firefox remembers a failure as long as the page lives.
  const wouldHelp = isThere === false || (isThere && isRepeated)
  if (!wouldHelp || performance.now() - lastLeaving < TIME_TO_LEAVE) return

  const { at, missingFiles } = readLastReload()
  if (Date.now() - at < MINUTE || (!isThere && missingFiles.includes(file))) return
  if (hasUnsentInput() || hasKeptInput()) {
    await offerReload()
    return
  }
  keepReload({ at: Date.now(), missingFiles: isThere ? missingFiles : [...missingFiles, file] })
  window.location.reload()
}

/**
 * After an update the server no longer has the files that this page would load next; a new page asks for the new
 * ones. What fails there as well is another fault.
 */
export function reloadForRemovedFiles() {
  window.addEventListener('beforeunload', () => (lastLeaving = performance.now()))
  window.addEventListener('vite:preloadError', ({ payload: { message } }) => {
    if (!isOffering) void startAnewFor(findFile(message))
  })
}
