import { bridge } from '@/native'
import { getAccessToken, replaceAccessToken, storedAccessToken } from './accessToken'
import { answerOffline, prepareOfflineCopy } from './offlineMode'
import { type PreparedRequest, prepareRequest, transmit } from './transport'
import type { ApiRequest } from './types'

export { addResponseStep } from './transport'

/**
 * A phone that calls itself offline may be behind a firewall that lets only the gateway through. The token then goes as
 * it is, since a renewal could use up the refresh token and lose the answer; a refusal proves that the gateway is there.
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

async function ask(request: ApiRequest) {
  const keepCopy = prepareOfflineCopy(request)
  const offlineAnswer = await answerOffline(request)
  const prepared = prepareRequest(request)
  const token = request.opts?.withoutAccessToken ? null : await chooseToken()
  const response = offlineAnswer ?? (await transmitWithToken(prepared, token))
  keepCopy?.(response)
  return response
}

/** Ends with the signal also while the token is still being renewed. */
function send(request: ApiRequest) {
  const { signal } = request
  if (!signal) return ask(request)
  const ending = new Promise<never>((_resolve, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason as Error))
  })
  return Promise.race([ask(request), ending])
}

type RequestDetails = Omit<ApiRequest, 'url' | 'method'>

const withoutBody = (method: string) => (url: string, details?: RequestDetails) =>
  send({ ...details, url, method })

const withBody = (method: string) => (url: string, data?: unknown, details?: RequestDetails) =>
  send({ ...details, url, method, data })

/**
 * The one way to the gateway. Completes with the server's answer whatever its status,
 * and fails when there was none.
 */
export const apiClient = Object.assign(send, {
  get: withoutBody('get'),
  delete: withoutBody('delete'),
  post: withBody('post'),
  put: withBody('put'),
  patch: withBody('patch'),
})
