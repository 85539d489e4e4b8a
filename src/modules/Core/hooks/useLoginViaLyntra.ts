import { useLazyGetIdentityContextQuery } from '../api/account/accountApi'
import { isSSOUser } from '../helpers/onboardingHelpers'
import { useHandleUserRegionCode } from './useHandleUserRegionCode'

interface Region {
  geoCode: string
  regionCode: string
}

/** Finds out how a user signs in, and starts the single sign-on if they have one. */
export function useLoginViaLyntra({ geoCode, regionCode }: Region) {
  const [getIdentityContext] = useLazyGetIdentityContextQuery()
  const startSignOn = useHandleUserRegionCode()

  return async (username: string): Promise<'password' | 'signOn' | 'failed'> => {
    const { data: identity } = await getIdentityContext({ username })
    if (!identity) return 'failed'
    if (!isSSOUser(identity)) return 'password'
    const { tokenUrl, useSystemBrowser } = identity
    const isStarted = await startSignOn({ tokenUrl, useSystemBrowser, username, geoCode, regionCode })
    return isStarted ? 'signOn' : 'failed'
  }
}
