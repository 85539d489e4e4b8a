import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getTokenOwner } from '@/modules/Core/helpers/tokensHelpers'
import { isAccessTokenValid } from './isLoggedIn'
import { isJustIssued, isRefreshLate, requestTokenRefresh } from './tokenRefresh'

export const storedAccessToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)
const storedRefreshToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)

/**
 * The access token for the next call, refreshed first if it is about to expire and a refresh token is there. After a
 * refresh without an answer, calls carry the stored token: a 401 then shows that the gateway can be reached again.
 */
export async function getAccessToken() {
  const refreshToken = storedRefreshToken()
  const token = storedAccessToken()
  if (!refreshToken || (token && (isAccessTokenValid() || isRefreshLate(refreshToken)))) return token

  const owner = getTokenOwner()
  await requestTokenRefresh(refreshToken)
  const isSomebodyElse = owner !== undefined && owner !== getTokenOwner()
  return isSomebodyElse ? null : storedAccessToken()
}

/**
 * A new access token for one retry after a 401: it may have expired, the device's clock be slow, or the token revoked.
 * Undefined when there is none to be had, or when the refused token was itself just issued. Rejects when the server
 * gave no decision, as the call may then succeed later.
 */
export async function replaceAccessToken(refused: string) {
  const refreshToken = storedRefreshToken()
  if (storedAccessToken() === refused) {
    if (!refreshToken || isJustIssued(refused)) return undefined
    await requestTokenRefresh(refreshToken)
  }
  const token = storedAccessToken()
  const isOfSameUser = getTokenOwner(token) === getTokenOwner(refused)
  return token && token !== refused && isOfSameUser ? token : undefined
}
