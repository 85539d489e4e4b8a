import { useLazyGetIdentityContextQuery } from '../api/account/accountApi'
import { isSSOUser } from '../helpers/onboardingHelpers'
import { useHandleUserRegionCode } from './useHandleUserRegionCode'

interface Region {
  geoCode: string
  regionCode: string
}

/** Only a refusal says something about the credentials. */
export type LoginFailure = 'refused' | 'broken'

export function toLoginFailure(error: object | undefined): LoginFailure {
  const status = error && 'status' in error ? Number(error.status) : NaN
  return status < 500 ? 'refused' : 'broken'
}

/** Finds out how a user signs in, and starts the single sign-on if they have one. */
export function useLoginViaLyntra({ geoCode, regionCode }: Region) {
  const [getIdentityContext] = useLazyGetIdentityContextQuery()
  const startSignOn = useHandleUserRegionCode()

  return async (username: string): Promise<'password' | 'signOn' | LoginFailure> => {
    const { data: identity, error } = await getIdentityContext({ username })
    if (!identity) return toLoginFailure(error)
    if (!isSSOUser(identity)) return 'password'
    const { tokenUrl, useSystemBrowser } = identity
    const isStarted = await startSignOn({ tokenUrl, useSystemBrowser, username, geoCode, regionCode })
    return isStarted ? 'signOn' : 'broken'
  }
}
