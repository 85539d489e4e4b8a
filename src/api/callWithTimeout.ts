import { SECOND } from '@/config/constants'
import { apiClient } from './apiClient'
import type { ApiRequest } from './types'

const READ_TIMEOUT = 10 * SECOND
/** How much longer the rest of a response may take than its beginning: a long list needs a while on a slow connection. */
const BODY_FACTOR = 6

/** How much more time a read gets than at first, because its last tries took too long. */
const patience = new Map<string, number>()
const MOST_PATIENCE = 6

/**
 * Calls that should take equally long: others of the same path may ask for less. The parameters' values don't count, as
 * some are new with every try, such as a time or what the user is typing.
 */
const kindOf = ({ method, url, params = {} }: ApiRequest) => [method, url, ...Object.keys(params)].join(' ')

/**
 * Aborts a call whose response is late, so that the page can offer a retry. The next try to read gets more time:
 * otherwise nobody could ever see what the server always needs longer for. Writes get no timeout, unless they name one:
 * they may have reached the server.
 */
export async function callWithTimeout(request: ApiRequest) {
  const { method, opts } = request
  const kind = kindOf(request)
  const isRead = method.toUpperCase() === 'GET'
  const timeLimit = opts?.timeLimit ?? (isRead ? READ_TIMEOUT : undefined)
  if (!timeLimit) return apiClient(request)

  const factor = isRead ? (patience.get(kind) ?? 1) : 1
  const start = performance.now()
  const controller = new AbortController()
  const abort = () => {
    if (isRead) patience.set(kind, Math.min(2 * factor, MOST_PATIENCE))
    controller.abort()
  }
  let timer = setTimeout(abort, factor * timeLimit)
  const onAnswer = () => {
    if (performance.now() - start < timeLimit) patience.delete(kind)
    clearTimeout(timer)
    timer = setTimeout(abort, BODY_FACTOR * factor * timeLimit)
  }
  try {
    return await apiClient({ ...request, signal: controller.signal, onAnswer })
  } finally {
    clearTimeout(timer)
  }
}
