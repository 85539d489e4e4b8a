/*
 * Synchronises the audits when the app is resumed, provided that the user has audits, the device
 * is online and a synchronisation is due. The checks run in that order, so storage is read only if
 * the others pass. Toasts report the start and the outcome.
 */
import { isLoggedIn } from '@/api/isLoggedIn'
import { DEFAULT_CACHE_LIFETIME } from '@/config/settings'
import { SERVICE } from '@/modules/config/services'
import { checkIfServiceAvailable } from '@/modules/services'
import { bridge } from '@/native'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { store } from '@/store/store'
import { logError } from '@/telemetry/logError'
import { toast } from '@/telemetry/toast'
import { toastLook } from '../helpers/toastLook'
import { hasWaitingWork } from '../offline/waitingWork'

const LAST_DATE = 'auditSynchronisationLastDate'

const hasAudits = () =>
  isLoggedIn() && Boolean(store.getState().Core.user.contactId) && checkIfServiceAvailable(SERVICE.AUDITS)

/**
 * Waiting work makes it due at any time; otherwise the last success must be older than the cache
 * lifetime, or missing.
 */
async function isDue() {
  const last = await AuditStateCacheService.getInstance().getValue<number>(LAST_DATE)
  return last === undefined || Date.now() - last > DEFAULT_CACHE_LIFETIME || hasWaitingWork()
}

/**
 * Set before the first `await`, so a second resume during the checks or the run returns at once.
 */
let isRunning = false

async function run() {
  const cache = AuditStateCacheService.getInstance()
  // Taken before the work starts, so that the date is not stored if the cache's watch no longer
  // holds afterwards.
  const isStillWanted = cache.watch()
  toast.info('Sync in progress', toastLook)
  const { auditsApi } = await import('../api/auditsApi')
  const { error } = await store.dispatch(
    auditsApi.endpoints.synchronise.initiate(undefined, { track: false }),
  )
  if (error) toast.error('Sync error', toastLook)
  else toast.success('Sync success', toastLook)
  // A failure leaves the old date in place, so the next resume can try again.
  if (!error && isStillWanted()) await cache.setValue(LAST_DATE, Date.now())
}

export async function synchroniseIfDue() {
  if (isRunning) return
  isRunning = true
  try {
    if (hasAudits() && (await bridge.network.status()) && (await isDue())) await run()
  } finally {
    isRunning = false
  }
}

/** Synchronises whenever the app is opened again, so that users need not remember the button. */
export function auditSynchronisation() {
  bridge.app.onResume(() =>
    synchroniseIfDue().catch((error: unknown) => logError('The audits were not synchronised', error)),
  )
}
