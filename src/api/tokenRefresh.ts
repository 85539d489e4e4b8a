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

const LONGEST_WAIT_FOR_TAB = 10_000
/** A phone in a cellar often counts as connected while nothing gets through. */
const LONGEST_SILENCE = 8000
/** Other tabs see what this one has stored a moment later. */
const TIME_TO_SHARE = 250

/** What a refresh token that is no good brings; any other failure is one of the server or of the way there. */
const REFUSALS = [400, 401, 403]

let running: Refresh | undefined

let lastRenewal = { token: '', at: 0 }

export const isJustRenewed = (token: string) =>
  token === lastRenewal.token && performance.now() - lastRenewal.at < MINUTE

/**
 * Renews the tokens once for all who ask at the same time, and stores them.
 * Completes with nothing when the server refuses, or when the user signed out meanwhile;
 * fails, and leaves the tokens as they are, when the server could not decide.
 */
export function requestTokenRefresh(refreshToken: string) {
  if (USE_MOCK_DATA) return mockTokens()
  if (running?.refreshToken === refreshToken) return running.outcome
  const renewal = oneTabAtATime(() => renewTokens(refreshToken))
  let isOver = false
  const silence = sleep(LONGEST_SILENCE).then(() => {
    if (!isOver) noteRenewal(true)
    throw new Error('The token endpoint is silent')
  })
  // The renewal itself goes on, because its refresh token may have been used up.
  const refresh = { refreshToken, outcome: Promise.race([renewal, silence]) }
  const end = (isUndecided: boolean) => {
    isOver = true
    noteRenewal(isUndecided)
    if (running === refresh) running = undefined
  }
  running = refresh
  renewal.then(
    () => end(false),
    () => end(true),
  )
  return refresh.outcome
}

/** A refresh token works once, so two tabs that renew it together would sign each other out. */
function oneTabAtATime<Result>(work: () => Promise<Result>) {
  if (!('locks' in navigator)) return work()
  return new Promise<Result>((resolve, reject) => {
    const signal = AbortSignal.timeout(LONGEST_WAIT_FOR_TAB)
    const workAndShare = async () => {
      await work().then(resolve, reject)
      await sleep(TIME_TO_SHARE)
    }
    // The phone may have put the other tab to sleep, so the wait has an end.
    navigator.locks.request('token refresh', { signal }, workAndShare).catch(workAndShare)
  })
}

async function renewTokens(refreshToken: string): Promise<TokenResponse | undefined> {
  const isStillStored = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN) === refreshToken
  if (!isStillStored()) return undefined
  const { status, data } = await sendRefreshToken(refreshToken)
  if (!isStillStored()) return undefined
  if (REFUSALS.includes(status) && !isWebPage(data)) {
    removeTokens()
    return undefined
  }
  const tokens = data as TokenResponse | null
  if (status >= 300 || typeof tokens?.access_token !== 'string')
    throw new Error(`The token endpoint answered ${status}`)
  keepTokens(tokens)
  return tokens
}

/** With a token that cannot be read every later request would fail, so the user signs in anew. */
function keepTokens(tokens: TokenResponse) {
  try {
    saveTokens(tokens)
    noteFreshToken()
    lastRenewal = { token: tokens.access_token, at: performance.now() }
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
      // The page that needs the session says that it could not be renewed.
      opts: { useErrorBoundary: 'reportOnly' },
    }),
  )

const mockTokens = async () => (await mockResponse.refreshAccessToken.json()) as TokenResponse
