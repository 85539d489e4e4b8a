import { requestTokenRefresh } from '@/api/tokenRefresh'
import type { TokenResponse } from '@/api/types'
import type { AppThunk } from '@/store/types'
import { logError } from '@/telemetry/logError'

/** Renews the access token; resolves with nothing when that failed. */
export const refreshAccessToken =
  (refreshToken: string): AppThunk<Promise<TokenResponse | undefined>> =>
  async dispatch => {
    dispatch({ type: 'TOKEN_REFRESH_START' })
    try {
      return await requestTokenRefresh(refreshToken)
    } catch (error) {
      logError('Error refreshing access token', error)
      return undefined
    } finally {
      dispatch({ type: 'TOKEN_REFRESH_END' })
    }
  }
