import { bridge } from '@/native'
import { getAccessToken, replaceAccessToken, storedAccessToken } from './accessToken'
import { answerOffline, prepareOfflineCopy } from './offlineMode'
import { type PreparedRequest, prepareRequest, transmit } from './transport'
import type { ApiRequest } from './types'

export { addResponseListener } from './transport'

/**
 * A phone that reports no connection may be behind a firewall that lets only the gateway through, so calls are tried
 * all the same. They carry the stored token: a refresh could use up the refresh token and lose the answer. After a 401
 * the gateway is known to be reachable, and the token is refreshed.
 */
const chooseToken = () => (bridge.network.isConnected() ? getAccessToken() : storedAccessToken())

async function transmitWithToken(prepared: PreparedRequest, token: string | null) {
  if (!token) return transmit(prepared)
  prepared.headers.set('authorization', `Bearer ${token}`)
  const response = await transmit(prepared)
  const nextToken = response.status === 401 ? await replaceAccessToken(token) : undefined
  if (!nextToken) return response
  prepared.headers.set('authorization', `Bearer ${nextToken}`)
  return transmit(prepared)
}

async function callGateway(request: ApiRequest) {
  const keepCopy = prepareOfflineCopy(request)
  const offlineAnswer = await answerOffline(request)
  const prepared = prepareRequest(request)
  const token = request.opts?.withoutAccessToken ? null : await chooseToken()
  const response = offlineAnswer ?? (await transmitWithToken(prepared, token))
  keepCopy?.(response)
  return response
}

/** Rejects on abort also while the token is still being refreshed. */
function send(request: ApiRequest) {
  const { signal } = request
  if (!signal) return callGateway(request)
  const aborted = new Promise<never>((_resolve, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason as Error))
  })
  return Promise.race([callGateway(request), aborted])
}

type RequestDetails = Omit<ApiRequest, 'url' | 'method'>

const withoutBody = (method: string) => (url: string, details?: RequestDetails) =>
  send({ ...details, url, method })

const withBody = (method: string) => (url: string, data?: unknown, details?: RequestDetails) =>
  send({ ...details, url, method, data })

/**
 * The HTTP client for all calls to the gateway. Resolves with the server's response whatever its status, and rejects
 * when there was none.
 */
export const apiClient = Object.assign(send, {
  get: withoutBody('get'),
  delete: withoutBody('delete'),
  post: withBody('post'),
  put: withBody('put'),
  patch: withBody('patch'),
})
