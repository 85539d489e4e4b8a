import { LOCAL_STORAGE_KEYS, MINUTE } from '@/config/constants'
import { API_BASE_URL, CLIENT_ID, USE_MOCK_DATA } from '@/config/settings'
import { sleep } from '@/helpers/misc/wait'
import { removeTokens, saveTokens } from '@/modules/Core/helpers/tokensHelpers'
import { mockResponse } from '@/modules/Core/mocks/mockResponse'
import { noteFreshToken, noteRenewal } from './isLoggedIn'
import { isWebPage, prepareRequest, transmit } from './transport'
import type { TokenResponse } from './types'

interface Refresh {
  refreshToken: string
  outcome: Promise<TokenResponse | undefined>
}

const LOCK_TIMEOUT = 10_000
/** Needed because a phone with no usable signal often still counts as connected. */
const REFRESH_TIMEOUT = 8000
/** How long the lock is held after a refresh: other tabs see the new tokens in `localStorage` a moment later. */
const STORAGE_SYNC_DELAY = 250

/** The answers to an invalid refresh token. Any other failure lies with the server or the connection. */
const REFUSAL_STATUSES = [400, 401, 403]

let running: Refresh | undefined

let lastRefresh = { token: '', at: 0 }

export const isJustIssued = (token: string) =>
  token === lastRefresh.token && performance.now() - lastRefresh.at < MINUTE

/**
 * Refreshes the tokens and stores them; concurrent calls share one request. Resolves with undefined when the server
 * refuses, or the user has signed out meanwhile. Rejects, and leaves the stored tokens alone, when the server gave no
 * decision.
 */
export function requestTokenRefresh(refreshToken: string) {
  if (USE_MOCK_DATA) return mockTokens()
  if (running?.refreshToken === refreshToken) return running.outcome
  const exchange = withTabLock(() => refreshTokens(refreshToken))
  let isOver = false
  const silence = sleep(REFRESH_TIMEOUT).then(() => {
    if (!isOver) noteRenewal(true)
    throw new Error('The token endpoint is silent')
  })
  // After the timeout the exchange goes on in the background: its refresh token may be used up already.
  const refresh = { refreshToken, outcome: Promise.race([exchange, silence]) }
  const end = (isUndecided: boolean) => {
    isOver = true
    noteRenewal(isUndecided)
    if (running === refresh) running = undefined
  }
  running = refresh
  exchange.then(
    () => end(false),
    () => end(true),
  )
  return refresh.outcome
}

/** A refresh token works only once, so two tabs that used it at the same time would sign each other out. */
function withTabLock<Result>(work: () => Promise<Result>) {
  if (!('locks' in navigator)) return work()
  return new Promise<Result>((resolve, reject) => {
    const signal = AbortSignal.timeout(LOCK_TIMEOUT)
    const workAndSync = async () => {
      await work().then(resolve, reject)
      await sleep(STORAGE_SYNC_DELAY)
    }
    // A suspended tab may never release the lock, so after the timeout this one goes ahead without it.
    navigator.locks.request('token refresh', { signal }, workAndSync).catch(workAndSync)
  })
}

async function refreshTokens(refreshToken: string): Promise<TokenResponse | undefined> {
  const isStillStored = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN) === refreshToken
  if (!isStillStored()) return undefined
  const { status, data } = await sendRefreshToken(refreshToken)
  if (!isStillStored()) return undefined
  if (REFUSAL_STATUSES.includes(status) && !isWebPage(data)) {
    removeTokens()
    return undefined
  }
  const tokens = data as TokenResponse | null
  if (status >= 300 || typeof tokens?.access_token !== 'string')
    throw new Error(`The token endpoint answered ${status}`)
  keepTokens(tokens)
  return tokens
}

/** Every call with an unreadable token would fail, so the user has to sign in again. */
function keepTokens(tokens: TokenResponse) {
  try {
    saveTokens(tokens)
    noteFreshToken()
    lastRefresh = { token: tokens.access_token, at: performance.now() }
  } catch (error) {
    removeTokens()
    throw error
  }
}

const sendRefreshToken = (refreshToken: string) =>
  transmit(
    prepareRequest({
      method: 'post',
      url: `${API_BASE_URL}/v2/oauth/token`,
      headers: { 'content-type': 'application/x-www-form-urlencoded' },
      data: { client_id: CLIENT_ID, grant_type: 'refresh_token', refresh_token: refreshToken },
      // The page whose call needed the token shows the failure.
      opts: { useErrorBoundary: 'reportOnly' },
    }),
  )

const mockTokens = async () => (await mockResponse.refreshAccessToken.json()) as TokenResponse
