import { noteRenewal } from '@/api/isLoggedIn'
import { arrivesInTime } from '@/api/silence'
import { requestTokenRefresh } from '@/api/tokenRefresh'
import type { TokenResponse } from '@/api/types'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import type { AppThunk } from '@/store/types'
import { logError } from '@/telemetry/logError'

/** Refreshes the access token. Resolves with undefined if that fails. */
export const refreshAccessToken =
  (refreshToken: string): AppThunk<Promise<TokenResponse | undefined>> =>
  async dispatch => {
    dispatch({ type: 'TOKEN_REFRESH_START' })
    const renewal = requestTokenRefresh(refreshToken)
    try {
      if (!(await arrivesInTime(renewal))) {
        // From now on the pages use the stored data, as they do offline.
        noteRenewal(true)
        dispatch({ type: 'TOKEN_REFRESH_END' })
      }
      return await renewal
    } catch (error) {
      logError('Error refreshing access token', error)
      return undefined
    } finally {
      dispatch({ type: 'TOKEN_REFRESH_END' })
    }
  }

/** Refreshes the access token, if there is a refresh token. */
export const renewSession = (): AppThunk<Promise<TokenResponse | undefined>> => async dispatch => {
  const refreshToken = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  return refreshToken ? dispatch(refreshAccessToken(refreshToken)) : undefined
}
