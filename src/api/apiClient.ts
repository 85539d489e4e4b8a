import { bridge } from '@/native'
import { getAccessToken } from './accessToken'
import { answerOffline, prepareOfflineCopy } from './offlineMode'
import { prepareRequest, transmit } from './transport'
import type { ApiRequest } from './types'

export { addResponseStep } from './transport'

async function ask(request: ApiRequest) {
  const keepCopy = prepareOfflineCopy(request)
  const offlineAnswer = await answerOffline(request)
  const prepared = prepareRequest(request)
  if (!request.opts?.withoutAccessToken && bridge.network.isConnected()) {
    const token = await getAccessToken()
    if (token) prepared.headers.set('authorization', `Bearer ${token}`)
  }
  const response = offlineAnswer ?? (await transmit(prepared))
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
