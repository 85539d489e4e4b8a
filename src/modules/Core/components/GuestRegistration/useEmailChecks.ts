import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useLazyCheckEmailExistsQuery, useLazyGetIdentityContextQuery } from '../../api/account/accountApi'
import { isSSOUser } from '../../helpers/onboardingHelpers'
import { useInvokeSsoRedirect } from '../../hooks/useInvokeSsoRedirect'

export type EmailCheck = 'new' | 'known' | 'signOn' | 'failed'

/**
 * Checks whether an e-mail belongs to an account. For users with single sign-on, it starts that at once. For
 * a login the account is assumed to exist.
 */
export function useEmailChecks() {
  const { currentGeoCode: geoCode, currentRegionCode: regionCode } = useGeoCode()
  const [getIdentityContext] = useLazyGetIdentityContextQuery()
  const [checkEmailExists] = useLazyCheckEmailExistsQuery()
  const invokeSsoRedirect = useInvokeSsoRedirect()

  return async (email: string, isLogin = false): Promise<EmailCheck> => {
    const { data: identity } = await getIdentityContext({ username: email })
    if (identity && isSSOUser(identity)) {
      const { tokenUrl, useSystemBrowser } = identity
      const signOn = { tokenUrl, useSystemBrowser, username: email, geoCode, regionCode }
      return (await invokeSsoRedirect(signOn)) ? 'signOn' : 'failed'
    }
    const isKnown = isLogin || (await checkEmailExists({ email })).isSuccess
    return isKnown ? 'known' : 'new'
  }
}
