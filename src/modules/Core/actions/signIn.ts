import { isLoggedIn, noteFreshToken } from '@/api/isLoggedIn'
import { forgetInFlight } from '@/api/legacyActions/sendRecord'
import type { ApiError, TokenResponse } from '@/api/types'
import { forgetInputs } from '@/helpers/keptInput'
import { clearLocalServiceRequest } from '@/services/localServiceRequests'
import type { AppThunk } from '@/store/types'
import { logError } from '@/telemetry/logError'
import { hasLastUser, isLastUser, keepLastUser } from '../helpers/lastUser'
import { keepSignInKind } from '../helpers/signInKind'
import { saveTokens } from '../helpers/tokensHelpers'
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
 * Clears the last user's data, unless the same user signs in again, whose unsent input is kept. The caller
 * resets the caches of the endpoint tables, as a reset aborts all calls in flight: here, the login would be
 * one of them.
 */
const forgetLastUser =
  (user: SignedInUser): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isLastUser(user) && !user.isGuest) return

    forgetInputs()
    await flushUserData()
    clearLocalServiceRequest()
    const { currentLanguageCode, isUserSelected } = getState().Shared.language
    if (hasLastUser() && isUserSelected)
      dispatch(applyLanguage({ code: currentLanguageCode, isUserSelected: false }))
    keepLastUser(user)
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
    currentLanguageCode?: string,
  ): AppThunk<Promise<Session | undefined>> =>
  async dispatch => {
    await dispatch(forgetLastUser(user))
    saveTokens(tokens)
    keepSignInKind(user)
    noteFreshToken()
    if (!isLoggedIn()) return undefined
    forgetInFlight()
    dispatch({ type: 'LOGGED_IN', ...user })
    // Started at once: otherwise the access rules would find no contract, or request the data a second time.
    return user.isGuest ? {} : { userContext: dispatch(getUserContext({ currentLanguageCode })) }
  }

/** Signs in with the answer to a request for tokens. Tokens that can't be used count as a failure, too. */
export const signInWithAnswer =
  (
    { data, error }: { data?: unknown; error?: ApiError },
    user: SignedInUser,
    currentLanguageCode?: string,
  ): AppThunk<Promise<{ data: TokenResponse } | { error: ApiError }>> =>
  async dispatch => {
    if (error) return { error }
    const tokens = data as TokenResponse
    try {
      if (await dispatch(signIn(tokens, user, currentLanguageCode))) return { data: tokens }
    } catch (failure) {
      logError('Error logging in', failure)
    }
    return { error: {} }
  }
