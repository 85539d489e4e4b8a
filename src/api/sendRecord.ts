/*
 * Sends a request record through `apiClient` and lets equal requests share one promise while it is
 * under way. `sendRecord` enters the promise under the record's key, `findInFlight` finds it, and
 * it leaves the map once settled. A call without an answer is logged and gets the status 0.
 */
import { logError } from '@/telemetry/logError'
import { apiClient } from './apiClient'
import type { ApiActionResult } from './requestActions'
import type { RequestRecord } from './requestRecord'
import { updateKeptResults } from './resultCache'
import type { RequestOptions } from './types'

/** The requests being sent: who asks for the same one meanwhile shares its answer. */
const inFlight = new Map<string, Promise<ApiActionResult>>()

/** The answers that the last user still waits for are nothing for the next one. */
export const forgetInFlight = () => inFlight.clear()

export const findInFlight = (request: RequestRecord) => inFlight.get(request.key)

function bodyOf({ method, body }: RequestRecord) {
  // A GET drops its body even if it has one, a DELETE only an empty one; other methods send an
  // empty object as it is.
  if (method === 'GET' || (method === 'DELETE' && Object.keys(body).length === 0)) return undefined
  return body
}

async function send(request: RequestRecord, opts: RequestOptions): Promise<ApiActionResult> {
  const { url, method, headers, queryString } = request
  try {
    const { status, data } = await apiClient({
      url,
      method,
      headers,
      opts,
      params: queryString,
      data: bodyOf(request),
    })
    return { ok: status < 300, cached: false, responseStatus: status, responseData: data }
  } catch (error) {
    logError('A call got no answer:', url, error)
    const failure = { ok: false, cached: false, responseStatus: 0, responseData: {} }
    await updateKeptResults(request, failure)
    return failure
  }
}

export function sendRecord(request: RequestRecord, opts: RequestOptions) {
  const sending = send(request, opts).finally(() => {
    // After `forgetInFlight`, a new request may hold the same key, and the old one must not remove
    // it.
    if (inFlight.get(request.key) === sending) inFlight.delete(request.key)
  })
  inFlight.set(request.key, sending)
  return sending
}
