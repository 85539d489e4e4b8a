import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { store } from '@/store/store'
import { type Answer, takeEarlyAnswer } from './earlyAnswers'
import { subscriptionKeyOf } from './gatewayKeys'
import { toSearchParams } from './searchParams'
import { noteFailure, noteRequest, noteResponse } from './silence'
import type { ApiRequest, ApiResponse, QueryParams } from './types'

type ResponseListener = (response: ApiResponse) => void

const responseListeners = new Set<ResponseListener>()

/** The listener gets every response before its caller does. Returns a function that removes it. */
export function addResponseListener(listener: ResponseListener) {
  responseListeners.add(listener)
  return () => void responseListeners.delete(listener)
}

export interface PreparedRequest {
  request: ApiRequest
  url: string
  headers: Headers
  body?: string
}

function encodeBody(data: unknown, headers: Headers) {
  if (data === undefined || data === null) return undefined
  const isForm = headers.get('content-type')?.includes('application/x-www-form-urlencoded')
  return isForm ? toSearchParams(data as QueryParams).toString() : JSON.stringify(data)
}

const withQuery = ({ url, params }: ApiRequest, subscriptionKey: string) =>
  `${url}${url.includes('?') ? '&' : '?'}${toSearchParams({ ...params, 'subscription-key': subscriptionKey })}`

/** Encodes the body and adds what every call carries: language, region and the subscription key. */
export function prepareRequest(
  request: ApiRequest,
  languageCode = store.getState().Shared.language.currentLanguageCode,
): PreparedRequest {
  const headers = new Headers({ 'content-type': 'application/json', ...lowerCaseNames(request.headers) })
  const body = encodeBody(request.data, headers)
  const subscriptionKey = subscriptionKeyOf(request.url)
  const regionCode = localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE)
  headers.set('accept-language', languageCode)
  if (regionCode) headers.set('RegionCode', regionCode)
  headers.set('ocp-apim-subscription-key', subscriptionKey)
  return { request, url: withQuery(request, subscriptionKey), headers, body }
}

const lowerCaseNames = (headers: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]))

function parseBody(text: string): unknown {
  if (text === '') return null
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** Whether a response is HTML, as from a firewall, a hotel's sign-in page or a server under maintenance. */
export const isWebPage = (text: unknown) => typeof text === 'string' && text.trimStart().startsWith('<')

export async function exchange(url: string, init: RequestInit, onAnswer?: () => void): Promise<Answer> {
  noteRequest()
  // Browsers keep answers by address alone: after a step back, one user would get another's.
  const answer = await fetch(url, { ...init, cache: 'no-store' }).catch((error: unknown) => {
    noteFailure()
    throw error
  })
  noteResponse()
  onAnswer?.()
  return { status: answer.status, text: await answer.text() }
}

/**
 * Sends the request, or takes its prefetched answer. Resolves whatever the status; rejects without a response, and when
 * a web page comes with a status of success.
 */
export async function transmit({ request, url, headers, body }: PreparedRequest): Promise<ApiResponse> {
  const method = request.method.toUpperCase()
  const { signal, onAnswer } = request
  const init = { method, headers, signal, body: method === 'GET' ? undefined : body }
  const send = () => exchange(url, init, onAnswer)
  const early = takeEarlyAnswer(method, url, headers.get('accept-language'), signal)
  const { status, text } = await (early?.catch(send) ?? send())
  if (status < 300 && isWebPage(text)) throw new Error(`A web page answered ${status}`)
  const response = { status, data: parseBody(text), request }
  for (const listener of responseListeners) listener(response)
  return response
}
