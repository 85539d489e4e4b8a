import { logError } from '@/telemetry/logError'
import { apiClient } from '../apiClient'
import type { RequestOptions } from '../types'
import type { ApiActionResult } from './requestActions'
import type { RequestRecord } from './requestRecord'
import { isReading, updateKeptResults } from './resultCache'

interface InFlight {
  result: Promise<ApiActionResult>
  /**
   * Aborts the request and sends it again, for all who share it. Does nothing for writes, which must not be sent twice.
   */
  resend: () => void
}

/** Requests in flight, by key: an equal request shares the result. */
const inFlight = new Map<string, InFlight>()

/** To be called at a logout, so that the next user shares no request of the last one. */
export const forgetInFlight = () => inFlight.clear()

export const findInFlight = (request: RequestRecord) => inFlight.get(request.key)

function bodyOf({ method, body }: RequestRecord) {
  if (method === 'GET' || (method === 'DELETE' && Object.keys(body).length === 0)) return undefined
  return body
}

async function send(
  request: RequestRecord,
  opts: RequestOptions,
  signal: AbortSignal,
): Promise<ApiActionResult> {
  const { url, method, headers, queryString } = request
  try {
    const { status, data } = await apiClient({
      url,
      method,
      headers,
      opts,
      signal,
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
  let attempt = new AbortController()

  async function ask(): Promise<ApiActionResult> {
    const { signal } = attempt
    const result = await send(request, opts, signal)
    return signal.aborted ? ask() : result
  }
  const result = ask().finally(() => {
    if (inFlight.get(request.key) === entry) inFlight.delete(request.key)
  })
  const entry: InFlight = {
    result,
    resend: () => {
      if (!isReading(request)) return
      const lastAttempt = attempt
      attempt = new AbortController()
      lastAttempt.abort()
    },
  }
  inFlight.set(request.key, entry)
  return result
}
