import { isLoggedIn, noteFreshToken } from '@/api/isLoggedIn'
import { forgetInFlight } from '@/api/legacyActions/sendRecord'
import type { ApiError, TokenResponse } from '@/api/types'
import { forgetInputs, resumeInputs } from '@/helpers/keptInput'
import { watchCaller } from '@/helpers/watchCaller'
import { clearLocalServiceRequest } from '@/services/localServiceRequests'
import { isGuestHere, keepSignInKind, openDataFor } from '@/services/signInKind'
import type { AppThunk } from '@/store/types'
import { logError } from '@/telemetry/logError'
import { hasLastUser, isLastOnDevice, keepLastUser } from '../helpers/lastUser'
import { getUsableTill, saveTokens } from '../helpers/tokensHelpers'
import { flushUserData } from './deviceData'
import { applyLanguage } from './language'
import { getUserContext } from './userContext'

interface SignedInUser {
  username: string
  currentGeoCode?: string
  isGuest?: boolean
  isSSOUser?: boolean
}

/**
 * Clears the last user's data, unless the same user signs in again, whose unsent input is kept. Guests in between find
 * and clear only what other guests have left. The caller resets the caches of the endpoint tables, as a reset aborts
 * all calls in flight: here, the login would be one of them.
 */
const forgetLastUser =
  (user: SignedInUser): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isAfterGuest = isGuestHere()
    if (isAfterGuest) {
      forgetInputs()
      await flushUserData()
    }
    openDataFor(user)
    const isBack = !user.isGuest && (await isLastOnDevice(user.username))
    if (isBack && !isAfterGuest) return

    clearLocalServiceRequest()
    const { currentLanguageCode, isUserSelected } = getState().Shared.language
    if ((isAfterGuest || hasLastUser()) && isUserSelected)
      dispatch(applyLanguage({ code: currentLanguageCode, isUserSelected: false }))
    if (isBack) {
      await resumeInputs()
      return
    }
    await flushUserData()
    if (!user.isGuest) forgetInputs()
  }

/** In one step: after a reload in between, the last session would go on with another user's data. */
function keepSession(tokens: TokenResponse, user: SignedInUser, maxTokenLength?: number) {
  keepSignInKind(user)
  if (!user.isGuest) keepLastUser(user.username)
  saveTokens(tokens, maxTokenLength)
  noteFreshToken()
}

interface SignInOptions {
  currentLanguageCode?: string
  maxTokenLength?: number
}

interface Session {
  /** Resolves when the user's data has loaded. Undefined for guests, who have no data yet. */
  userContext?: ReturnType<ReturnType<typeof getUserContext>>
}

/** Starts a session with the tokens. Resolves with undefined if they can't be used. */
export const signIn =
  (
    tokens: TokenResponse,
    user: SignedInUser,
    { currentLanguageCode, maxTokenLength }: SignInOptions = {},
  ): AppThunk<Promise<Session | undefined>> =>
  async dispatch => {
    // A login that fails must leave everything as it was, the last user's unsent audits above all.
    if (!getUsableTill(tokens.access_token, maxTokenLength)) return undefined
    await dispatch(forgetLastUser(user))
    keepSession(tokens, user, maxTokenLength)
    if (!isLoggedIn()) return undefined
    forgetInFlight()
    dispatch({ type: 'LOGGED_IN', ...user })
    // Started at once: otherwise the access rules would find no contract, or request the data a second time.
    return user.isGuest ? {} : { userContext: dispatch(getUserContext({ currentLanguageCode })) }
  }

interface TokenAnswer {
  data?: unknown
  error?: ApiError
}

interface TokenRequest {
  answer: TokenAnswer | PromiseLike<TokenAnswer>
  /** The login page aborts earlier attempts: their user is about to sign in otherwise. */
  signal: AbortSignal
}

/** Signs in with the answer to a request for tokens. Tokens that can't be used count as a failure, too. */
export const signInWithAnswer =
  (
    { answer, signal }: TokenRequest,
    user: SignedInUser,
    currentLanguageCode?: string,
  ): AppThunk<Promise<{ data: TokenResponse } | { error: ApiError }>> =>
  async dispatch => {
    const caller = watchCaller()
    const { data, error } = await answer
    if (error) return { error }
    // A login clears what another user has typed. It doesn't matter whose session it replaces: that may be an old one.
    await caller.untilReady()
    if (signal.aborted) return { error: {} }
    const tokens = data as TokenResponse
    try {
      if (await dispatch(signIn(tokens, user, { currentLanguageCode }))) return { data: tokens }
    } catch (failure) {
      logError('Error logging in', failure)
    }
    return { error: {} }
  }
