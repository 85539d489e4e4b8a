import { MINUTE, SECOND } from '@/config/constants'
import { hasUnsentInput } from '@/helpers/hooks/useUnsentInput'
import { hasKeptInput, reloadWithInputs } from '@/helpers/keptInput'
import { retryFilesWith } from '@/helpers/retryFile'
import { loadToastLibrary, toast } from '@/telemetry/toast'
import { ReloadNotice } from './ReloadNotice'

const RELOAD = 'reloadForMissingFiles'
/** A `beforeunload` that has not ended the page after this time was for a download. */
const TIME_TO_LEAVE = 10 * SECOND

interface Reload {
  at: number
  missingFiles: string[]
}

const readLastReload = () =>
  JSON.parse(sessionStorage.getItem(RELOAD) ?? '{"at":0,"missingFiles":[]}') as Reload

const keepReload = (reload: Reload) => sessionStorage.setItem(RELOAD, JSON.stringify(reload))

const findMainScript = () => document.querySelector<HTMLScriptElement>('script[type=module][src]')?.src ?? ''

/**
 * The file that failed to load. Safari doesn't name it; the main script stands in, as an update removes that as well.
 */
const findFile = (message: string) =>
  message.split(' ').find(word => /^(\w+:\/)?\//.test(word)) ?? findMainScript()

/** Undefined if that can't be told. Some hosts answer with a web page instead of a 404. */
async function isOnServer(file: string) {
  try {
    const { ok, status, headers } = await fetch(file, { method: 'HEAD', cache: 'no-store' })
    if (ok) return !headers.get('content-type')?.includes('html')
    return [404, 410].includes(status) ? false : undefined
  } catch {
    return undefined
  }
}

/**
 * Whether the service worker has put another version in place of the open one. Its files are then gone from the device,
 * and a reload opens the other version, also offline.
 */
async function isReplacedOnDevice() {
  try {
    const page = await caches.match('/index.html', { ignoreSearch: true })
    return page !== undefined && !(await page.text()).includes(new URL(findMainScript()).pathname)
  } catch {
    return false
  }
}

const failedBefore = new Set<string>()
let isOffering = false
let lastLeaving = -TIME_TO_LEAVE

/** Lets the user choose when to reload. The toast library is a chunk too, and may itself fail to load. */
async function offerReload() {
  isOffering = true
  if (await loadToastLibrary())
    toast.error(<ReloadNotice />, { toastId: RELOAD, autoClose: false, closeOnClick: false })
  isOffering = false
}

async function reloadFor(file: string) {
  const isRepeated = failedBefore.has(file)
  failedBefore.add(file)
  const isThere = await isOnServer(file)
  const isRemoved = isThere === false || (isThere === undefined && (await isReplacedOnDevice()))
  // Firefox never retries a failed import within the same page, so a second failure needs a reload even if the file exists.
  const wouldHelp = isRemoved || (isThere && isRepeated)
  if (!wouldHelp) return
  retryFilesWith(reloadWithInputs)
  if (performance.now() - lastLeaving < TIME_TO_LEAVE) return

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
 * After an update the server no longer has the chunks of the open version, so a failed import reloads the page once. If
 * the same file is missing after that, the update was not the cause.
 */
export function reloadForRemovedFiles() {
  window.addEventListener('beforeunload', () => (lastLeaving = performance.now()))
  window.addEventListener('vite:preloadError', ({ payload: { message } }) => {
    if (!isOffering) void reloadFor(findFile(message))
  })
}
