/*
 * Keeps answers on the device for endpoints that have a configured lifetime. `readResult` looks
 * for a kept answer before a request is sent, and `updateKeptResults` brings the store up to date
 * afterwards. Both go through `ignoreFailure`, so a failing read or write of the store costs a
 * kept answer, not the call.
 */
import { API_BASE_URL, ENDPOINT_CACHE_DURATIONS } from '@/config/settings'
import { CacheService } from '@/services/CacheService'
import { readInTime } from '@/services/deviceDatabase'
import { logError } from '@/telemetry/logError'
import type { ApiActionResult } from './requestActions'
import type { RequestRecord } from './requestRecord'

/**
 * The key is a hash, so the URL is kept for finding entries by path.
 */
interface KeptResult extends ApiActionResult {
  requestUrl: string
}

const READING_METHODS = ['GET', 'HEAD', 'OPTIONS']

const LIFETIMES = Object.entries(ENDPOINT_CACHE_DURATIONS).map(([path, lifetime]) => ({
  pattern: new RegExp(`^${path.replaceAll('*', '[^/]*')}$`),
  lifetime,
}))

export const isReading = ({ method }: RequestRecord) => READING_METHODS.includes(method)

const pathOf = (url: string) => url.replace(API_BASE_URL, '').split('?', 1)[0] ?? ''

function lifetimeOf(request: RequestRecord) {
  const path = pathOf(request.url)
  return isReading(request) ? LIFETIMES.find(({ pattern }) => pattern.test(path))?.lifetime : undefined
}

/** The store is shared: other values have names or URLs as their keys. */
const isRequestKey = (key: string) => /^[\da-f]{32}$/.test(key)

/** A write invalidates the cached results of the same path. */
async function invalidateSamePath({ url }: RequestRecord) {
  const path = pathOf(url)
  console.debug(`[CACHE] Invalidating same URLs as ${path}`)
  const cache = CacheService.getInstance()
  const keys = await cache.keys()
  for (const key of keys.filter(isRequestKey)) {
    const entry = await cache.getValue<KeptResult>(key)
    // Longer paths go too: a write to `/v1/sites/1` removes what is kept for `/v1/sites/1/notes`.
    if (entry?.requestUrl.includes(path)) await cache.remove(key)
  }
}

/** A failing cache must not make the request fail. */
async function ignoreFailure<Result>(work: Promise<Result>) {
  try {
    return await work
  } catch (error) {
    logError('The device cannot keep answers', error)
    return undefined
  }
}

export async function readResult(request: RequestRecord): Promise<ApiActionResult | undefined> {
  if (!lifetimeOf(request)) return undefined
  const kept = await ignoreFailure(readInTime(CacheService.getInstance().getValue<KeptResult>(request.key)))
  // With `cached` set, the caller leaves the store alone, and the lifetime is not renewed.
  return kept && { ...kept, cached: true }
}

async function update(request: RequestRecord, result: ApiActionResult) {
  const lifetime = lifetimeOf(request)
  const cache = CacheService.getInstance()
  const kept: KeptResult = { ...result, requestUrl: request.url }
  // A write invalidates whether it succeeded or not. A failed read drops its own old answer.
  if (!isReading(request)) await invalidateSamePath(request)
  else if (lifetime)
    await (result.ok ? cache.setValue(request.key, kept, lifetime) : cache.remove(request.key))
}

/** Caches a successful result, and removes those that a failure or a write has invalidated. */
export const updateKeptResults = (request: RequestRecord, result: ApiActionResult) =>
  ignoreFailure(update(request, result))
