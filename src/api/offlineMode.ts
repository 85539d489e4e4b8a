import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { bridge } from '@/native'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { logError } from '@/telemetry/logError'
import type { ApiRequest, ApiResponse } from './types'

const GUID = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i

async function readCopy({ url }: ApiRequest) {
  const copy = await CacheService.getInstance().getValue(url)
  if (copy === undefined || copy === null) throw new Error('Offline, and no copy of the answer is kept')
  return copy
}

/** Queues a write for the next connection; a second write to the same record replaces the first. */
async function queueWrite({ url, method, data, opts }: ApiRequest) {
  const lastSegment = url.slice(url.lastIndexOf('/') + 1)
  const id = GUID.test(lastSegment) ? lastSegment : crypto.randomUUID()
  const entry = { url, method: method.toLowerCase(), data, context: opts?.queueContext }
  await OfflineQueueService.getInstance().setValue(id, entry)
  return { id }
}

const ANSWERS: Record<string, ((request: ApiRequest) => Promise<unknown>) | undefined> = {
  get: readCopy,
  post: queueWrite,
  patch: queueWrite,
}

/**
 * Answers a request with `offlineMode` from the device while it is offline; undefined if the request has to be sent.
 */
export async function answerOffline(request: ApiRequest): Promise<ApiResponse | undefined> {
  const answer = ANSWERS[request.method.toLowerCase()]
  if (!request.opts?.offlineMode || !answer || bridge.network.isConnected()) return undefined
  return { status: 200, data: await answer(request), request }
}

/**
 * To be called before a GET with `offlineMode` is sent: returns the function that stores its response for offline use,
 * in the background. A response that arrives after the user or the site has changed is not stored.
 */
export function prepareOfflineCopy({ url, method, opts }: ApiRequest) {
  if (!opts?.offlineMode || method.toLowerCase() !== 'get') return undefined
  const cache = CacheService.getInstance()
  const isStillWanted = cache.watch()
  return ({ status, data }: ApiResponse) => {
    if (status >= 300 || !isStillWanted()) return
    cache
      .setValue(url, data, OFFLINE_CACHE_TTL)
      .catch((error: unknown) => logError('The offline copy could not be kept', error))
  }
}
