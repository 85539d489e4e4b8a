import { encodeEmail } from '@/helpers/encodeEmail'
import { history } from '@/helpers/history'
import { type SignOn, useSignOn } from './useSignOn'

const withUsername = ({ tokenUrl, username }: SignOn) =>
  tokenUrl && `${tokenUrl}&username=${encodeEmail(username)}`

/** Starts the login page's single sign-on, for which the identity service must know the region. */
export function useHandleUserRegionCode() {
  const { registerRegion, openSignOn } = useSignOn()
  return async (signOn: SignOn) => {
    const { error } = await registerRegion(signOn)
    if (error) return false
    return openSignOn({ ...signOn, tokenUrl: withUsername(signOn) }, 'onLoadStop', history.replace)
  }
}
