import { history } from '@/helpers/history'
import { type SignOn, useSignOn } from './useSignOn'

const withUsername = ({ tokenUrl, username }: SignOn) =>
  tokenUrl && `${tokenUrl}&username=${encodeURIComponent(username)}`

/** Starts the single sign-on of the login page, which the identity service must know the region for. */
export function useHandleUserRegionCode() {
  const { registerRegion, openSignOn } = useSignOn()
  return async (signOn: SignOn) => {
    const { error } = await registerRegion(signOn)
    if (error) return false
    return openSignOn({ ...signOn, tokenUrl: withUsername(signOn) }, 'onLoadStop', history.replace)
  }
}
