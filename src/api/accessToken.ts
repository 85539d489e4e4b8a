import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getTokenOwner } from '@/modules/Core/helpers/tokensHelpers'
import { isAccessTokenValid } from './isLoggedIn'
import { requestTokenRefresh } from './tokenRefresh'

const storedAccessToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN)

/** The token to send, renewed first when it is about to end; without a refresh token it goes as it is. */
export async function getAccessToken() {
  const refreshToken = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  if (!refreshToken || (storedAccessToken() && isAccessTokenValid())) return storedAccessToken()

  const owner = getTokenOwner()
  await requestTokenRefresh(refreshToken)
  const isSomebodyElse = owner !== undefined && owner !== getTokenOwner()
  return isSomebodyElse ? null : storedAccessToken()
}
