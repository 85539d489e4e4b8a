import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getTokenOwner } from '@/modules/Core/helpers/tokensHelpers'
import { logError } from '@/telemetry/logError'
import { isAccessTokenValid } from './isLoggedIn'
import { isJustIssued, requestTokenRefresh } from './tokenRefresh'

export const storedAccessToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)
const storedRefreshToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)

/** The access token for the next call, refreshed first if it is about to expire and a refresh token is there. */
export async function getAccessToken() {
  const refreshToken = storedRefreshToken()
  if (!refreshToken || (storedAccessToken() && isAccessTokenValid())) return storedAccessToken()

  const owner = getTokenOwner()
  await requestTokenRefresh(refreshToken)
  const isSomebodyElse = owner !== undefined && owner !== getTokenOwner()
  return isSomebodyElse ? null : storedAccessToken()
}

/**
 * A new access token for one retry after a 401: the device's clock may be slow, or the token revoked. Undefined when
 * there is none to be had, or when the refused token was itself just issued.
 */
export async function replaceAccessToken(refused: string) {
  const refreshToken = storedRefreshToken()
  if (storedAccessToken() === refused) {
    if (!refreshToken || isJustIssued(refused)) return undefined
    try {
      await requestTokenRefresh(refreshToken)
    } catch (error) {
      logError('A refused token could not be renewed', error)
      return undefined
    }
  }
  const token = storedAccessToken()
  const isOfSameUser = getTokenOwner(token) === getTokenOwner(refused)
  return token && token !== refused && isOfSameUser ? token : undefined
}
