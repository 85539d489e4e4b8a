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
  /** Its callers have given up waiting, but the server may still answer. */
  isLate: boolean
}

const LOCK_TIMEOUT = 10_000
/** Needed because a phone with no usable signal often still counts as connected. */
const REFRESH_TIMEOUT = 8000
/** An answer that has not come after this time got lost. */
const LAST_ANSWER = MINUTE
/** How long the lock is held after a refresh: other tabs see the new tokens in `localStorage` a moment later. */
const STORAGE_SYNC_DELAY = 250

/** The answers to an invalid refresh token. Any other failure lies with the server or the connection. */
const REFUSAL_STATUSES = [400, 401, 403]

/** The newest refresh, until it ends. */
let running: Refresh | undefined

/** This tab's exchanges that the server has not answered yet. */
const unanswered = new Set<Promise<unknown>>()
/** Shared by the exchanges of all tabs. */
const EXCHANGE_LOCK = 'token exchange'

let lastRefresh = { token: '', at: 0 }

export const isJustIssued = (token: string) =>
  token === lastRefresh.token && performance.now() - lastRefresh.at < MINUTE

export const isRefreshLate = (refreshToken: string) =>
  running?.refreshToken === refreshToken && running.isLate

/**
 * Refreshes the tokens and stores them; concurrent calls share one request. Resolves with undefined when the server
 * refuses, or the user has signed out meanwhile. Rejects, and leaves the stored tokens alone, when the server gave no
 * decision.
 */
export function requestTokenRefresh(refreshToken: string) {
  if (USE_MOCK_DATA) return mockTokens()
  const earlier = running?.refreshToken === refreshToken ? running : undefined
  if (earlier && !earlier.isLate) return earlier.outcome
  // A late refresh still keeps the other tabs from theirs, and must not hold up the next one of this tab.
  const work = earlier ? refreshTokens(refreshToken) : withTabLock(() => refreshTokens(refreshToken))
  const silence = sleep(REFRESH_TIMEOUT).then(() => {
    refresh.isLate = true
    if (running === refresh) noteRenewal(true)
    throw new Error('The token endpoint is silent')
  })
  const refresh: Refresh = { refreshToken, outcome: Promise.race([work, silence]), isLate: false }
  const end = (isUndecided: boolean) => {
    if (running !== refresh) return
    noteRenewal(isUndecided)
    running = undefined
  }
  running = refresh
  work.then(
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

/** Without the lock if a tab is waiting for all others to let go of it. */
const shareExchangeLock = <Result>(work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator
    ? navigator.locks.request(EXCHANGE_LOCK, { mode: 'shared', ifAvailable: true }, work)
    : work()

/** Resolves when no tab waits for an answer any more, and this one sees the tokens that they have stored. */
async function waitForOtherTabs() {
  if (!('locks' in navigator)) return
  const signal = AbortSignal.timeout(LAST_ANSWER)
  await navigator.locks
    .request(EXCHANGE_LOCK, { signal }, () => sleep(STORAGE_SYNC_DELAY))
    .catch(() => undefined)
}

const isStored = (refreshToken: string) =>
  localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN) === refreshToken

async function refreshTokens(refreshToken: string) {
  if (!isStored(refreshToken)) return undefined
  const exchange = shareExchangeLock(() => exchangeToken(refreshToken))
  unanswered.add(exchange)
  const tokens = await exchange.finally(() => unanswered.delete(exchange))
  if (tokens) return tokens
  // A late refresh, perhaps of another tab, may have used the token up. Then its answer counts, if it still comes.
  await Promise.allSettled(unanswered)
  await waitForOtherTabs()
  if (isStored(refreshToken)) removeTokens()
  return undefined
}

/** Resolves with undefined if the server refuses the refresh token, or it has been replaced meanwhile. */
async function exchangeToken(refreshToken: string): Promise<TokenResponse | undefined> {
  const { status, data } = await sendRefreshToken(refreshToken)
  if (!isStored(refreshToken) || (REFUSAL_STATUSES.includes(status) && !isWebPage(data))) return undefined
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
      signal: AbortSignal.timeout(LAST_ANSWER),
      data: { client_id: CLIENT_ID, grant_type: 'refresh_token', refresh_token: refreshToken },
      // The page whose call needed the token shows the failure.
      opts: { useErrorBoundary: 'reportOnly' },
    }),
  )

const mockTokens = async () => (await mockResponse.refreshAccessToken.json()) as TokenResponse
