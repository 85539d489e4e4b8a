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
 * Clears the data of the last user, unless the same one signs in again, who keeps what is unsent. The caches of the
 * endpoint tables are reset by the caller, as a reset aborts all calls in flight: here, that would be this one.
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
  /** Resolves when the user's data is here; guests are loaded once they have a site. */
  userContext?: ReturnType<ReturnType<typeof getUserContext>>
}

/** Makes the owner of the tokens the user of this client; resolves with nothing when the tokens can't be used. */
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
    // At once, or the access rules find a user without a contract, or ask for the data too.
    return user.isGuest ? {} : { userContext: dispatch(getUserContext({ currentLanguageCode })) }
  }

/** Signs in with what an endpoint got for its request of tokens; tokens that can't be used are a failure too. */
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
