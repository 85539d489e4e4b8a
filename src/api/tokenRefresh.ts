import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { API_BASE_URL, CLIENT_ID, USE_MOCK_DATA } from '@/config/settings'
import { removeTokens, saveTokens } from '@/modules/Core/helpers/tokensHelpers'
import { mockResponse } from '@/modules/Core/mocks/mockResponse'
import { prepareRequest, transmit } from './transport'
import type { TokenResponse } from './types'

interface Refresh {
  refreshToken: string
  outcome: Promise<TokenResponse | undefined>
}

let running: Refresh | undefined

/**
 * Renews the tokens once for all who ask at the same time, and stores them.
 * Completes with nothing when the server refuses, or when the user signed out meanwhile;
 * fails, and leaves the tokens as they are, when the server could not decide.
 */
export function requestTokenRefresh(refreshToken: string) {
  if (USE_MOCK_DATA) return mockTokens()
  if (running?.refreshToken === refreshToken) return running.outcome
  const refresh = { refreshToken, outcome: oneTabAtATime(() => renewTokens(refreshToken)) }
  const clear = () => {
    if (running === refresh) running = undefined
  }
  running = refresh
  refresh.outcome.then(clear, clear)
  return refresh.outcome
}

/** A refresh token works once, so two tabs that renew it together would sign each other out. */
const oneTabAtATime = <Result>(work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? navigator.locks.request('token refresh', work) : work()

async function renewTokens(refreshToken: string): Promise<TokenResponse | undefined> {
  const isStillStored = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN) === refreshToken
  if (!isStillStored()) return undefined
  const { status, data } = await sendRefreshToken(refreshToken)
  if (!isStillStored()) return undefined
  if (isRefusal(status)) {
    removeTokens()
    return undefined
  }
  if (status >= 300) throw new Error(`The token endpoint answered ${status}`)
  saveTokens(data as TokenResponse)
  return data as TokenResponse
}

const isRefusal = (status: number) => status >= 400 && status < 500 && status !== 408 && status !== 429

const sendRefreshToken = (refreshToken: string) =>
  transmit(
    prepareRequest({
      method: 'post',
      url: `${API_BASE_URL}/v2/oauth/token`,
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      data: { client_id: CLIENT_ID, grant_type: 'refresh_token', refresh_token: refreshToken },
    }),
  )

const mockTokens = async () => (await mockResponse.refreshAccessToken.json()) as TokenResponse
