import type { BaseQueryApi, BaseQueryFn } from '@reduxjs/toolkit/query'
import { MINUTE, SECOND } from '@/config/constants'
import { API_BASE_URL, USE_MOCK_DATA } from '@/config/settings'
import type { StoreState } from '@/store/types'
import { logError } from '@/telemetry/logError'
import { apiClient } from './apiClient'
import type { ApiBaseQueryArgs, ApiError, ApiRequest } from './types'

const LONGEST_SILENCE = 10 * SECOND
/** With a slow connection a long list takes a while. */
const LONGEST_ANSWER = MINUTE

/** An empty body counts as null, since the endpoint tables take undefined for a missing result. */
const toResult = (status: number, data: unknown) =>
  status >= 300 ? { error: { status, data } } : { data: data ?? null }

async function answerFromMock({ url, method, mockData }: ApiBaseQueryArgs) {
  if (!mockData && method.toUpperCase() === 'GET') console.warn(`The mock mode has no answer for ${url}`)
  const status = mockData?.status ?? 200
  return toResult(status, status < 300 ? await mockData?.json() : undefined)
}

async function askInTime(request: ApiRequest) {
  const { timeLimit } = request.opts ?? {}
  if (!timeLimit) return apiClient(request)
  const ending = new AbortController()
  const endAfter = (time: number) => setTimeout(() => ending.abort(), time)
  let timer = endAfter(timeLimit)
  const onAnswer = () => {
    clearTimeout(timer)
    timer = endAfter(LONGEST_ANSWER)
  }
  try {
    return await apiClient({ ...request, signal: ending.signal, onAnswer })
  } finally {
    clearTimeout(timer)
  }
}

/** Whoever waits for a page's data can ask again after this time; what is being sent is left to end by itself. */
const limitReading = (request: ApiRequest, { type }: BaseQueryApi): ApiRequest =>
  type === 'query' && request.method.toUpperCase() === 'GET'
    ? { ...request, opts: { timeLimit: LONGEST_SILENCE, ...request.opts } }
    : request

/** Whether someone may be reading what the call brought before. */
function hasAnswer({ getState, queryCacheKey }: BaseQueryApi) {
  if (!queryCacheKey) return false
  const { api, tolvApi } = getState() as Pick<StoreState, 'api' | 'tolvApi'>
  return [api, tolvApi].some(({ queries }) => queries[queryCacheKey]?.data !== undefined)
}

/** Whoever reads a page already must not lose it because asking again fails. */
const keepPage = (request: ApiRequest): ApiRequest => ({
  ...request,
  opts: { ...request.opts, useErrorBoundary: request.opts?.useErrorBoundary ?? 'reportOnly' },
})

/** Turns an endpoint's description into a call of the gateway; every failure comes back as a value. */
export const apiBaseQuery =
  ({ baseUrl = API_BASE_URL } = {}): BaseQueryFn<ApiBaseQueryArgs, unknown, ApiError> =>
  async (description, endpoint) => {
    if (USE_MOCK_DATA) return answerFromMock(description)
    const { url, ...details } = description
    const request = limitReading({ ...details, url: baseUrl + url }, endpoint)
    try {
      const { status, data } = await askInTime(hasAnswer(endpoint) ? keepPage(request) : request)
      return toResult(status, data)
    } catch (error) {
      logError('A call got no answer:', url, error)
      return { error: { status: undefined, data: undefined } }
    }
  }
