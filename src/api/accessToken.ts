import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getTokenOwner } from '@/modules/Core/helpers/tokensHelpers'
import { logError } from '@/telemetry/logError'
import { isAccessTokenValid } from './isLoggedIn'
import { isJustRenewed, requestTokenRefresh } from './tokenRefresh'

export const storedAccessToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)
const storedRefreshToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)

/** The token to send, renewed first when it is about to end; without a refresh token it goes as it is. */
export async function getAccessToken() {
  const refreshToken = storedRefreshToken()
  if (!refreshToken || (storedAccessToken() && isAccessTokenValid())) return storedAccessToken()

  const owner = getTokenOwner()
  await requestTokenRefresh(refreshToken)
  const isSomebodyElse = owner !== undefined && owner !== getTokenOwner()
  return isSomebodyElse ? null : storedAccessToken()
}

/**
 * The token to try instead of one that the server has refused: the device's clock may be slow, or the token revoked.
 * Nothing when there is none; the refusal of a fresh token is the server's answer.
 */
export async function replaceAccessToken(refused: string) {
  const refreshToken = storedRefreshToken()
  if (storedAccessToken() === refused) {
    if (!refreshToken || isJustRenewed(refused)) return undefined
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
