import type { BaseQueryApi, BaseQueryFn } from '@reduxjs/toolkit/query'
import { API_BASE_URL, USE_MOCK_DATA } from '@/config/settings'
import type { StoreState } from '@/store/types'
import { logError } from '@/telemetry/logError'
import { callWithTimeout } from './callWithTimeout'
import type { ApiBaseQueryArgs, ApiError, ApiRequest } from './types'

/** RTK Query takes undefined for a missing result, so an empty body becomes null. */
const toResult = (status: number, data: unknown) =>
  status >= 300 ? { error: { status, data } } : { data: data ?? null }

async function answerFromMock({ url, method, mockData }: ApiBaseQueryArgs) {
  if (!mockData && method.toUpperCase() === 'GET') console.warn(`The mock mode has no answer for ${url}`)
  const status = mockData?.status ?? 200
  return toResult(status, status < 300 ? await mockData?.json() : undefined)
}

/** Whether this is a refetch, so that a page may be showing the earlier answer. */
function hasCachedAnswer({ getState, queryCacheKey }: BaseQueryApi) {
  if (!queryCacheKey) return false
  const { api, tolvApi } = getState() as Pick<StoreState, 'api' | 'tolvApi'>
  return [api, tolvApi].some(({ queries }) => queries[queryCacheKey]?.data !== undefined)
}

/** A failed refetch must not replace the page that the user is reading. */
const withoutErrorPage = (request: ApiRequest): ApiRequest => ({
  ...request,
  opts: { ...request.opts, useErrorBoundary: request.opts?.useErrorBoundary ?? 'reportOnly' },
})

const noAnswer = { error: { status: undefined, data: undefined } }

/** The base query of the endpoint tables: calls the gateway and returns every failure as a value. */
export const apiBaseQuery =
  ({ baseUrl = API_BASE_URL } = {}): BaseQueryFn<ApiBaseQueryArgs, unknown, ApiError> =>
  async (description, endpoint) => {
    if (USE_MOCK_DATA) return answerFromMock(description)
    // After a logout, an endpoint of several calls would send the rest in the next user's name.
    if (endpoint.signal.aborted) return noAnswer
    const { url, ...details } = description
    const request = { ...details, url: baseUrl + url }
    try {
      const { status, data } = await callWithTimeout(
        hasCachedAnswer(endpoint) ? withoutErrorPage(request) : request,
      )
      return toResult(status, data)
    } catch (error) {
      logError('A call got no answer:', url, error)
      return noAnswer
    }
  }
