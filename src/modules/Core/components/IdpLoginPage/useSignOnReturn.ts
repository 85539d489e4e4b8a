/*
 * Finishes a single sign-on: it reads the user name and geocode from the URL, exchanges them for a
 * session and navigates away. The inner enter only decides on the target, and the effect then goes
 * there. The checks must come before the exchange, which would otherwise replace the session of a
 * user who is already logged in. A failure travels to the login page in the navigation state.
 */
import { useEffect, useRef } from 'react'
import { generatePath, useNavigate } from 'react-router'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useAppDispatch } from '@/store/hooks'
import { resetEndpointCaches } from '../../actions/deviceData'
import { useGetIdpAccessTokenMutation } from '../../api/login/loginApi'
import { pagePaths } from '../../config'
import { storeEmail } from '../../helpers/login.helper'
import { agreeToLogout, isSomebodyElseHere } from '../../helpers/logoutConsent'
import { takeSignOn } from '../../helpers/pendingSignOn'
import { hasTokens } from '../../helpers/tokensHelpers'
import { useLanguage } from '../../hooks/useLanguage'
import { type LoginFailure, toLoginFailure } from '../../hooks/useLoginViaLyntra'

const { SHARED_SITE_CODE } = LOCAL_STORAGE_KEYS

/** The shared site whose link has led to this login, or else the home page. */
function takeTarget() {
  const siteCode = localStorage.getItem(SHARED_SITE_CODE)
  // Removed as soon as it is read, so that a later login doesn't lead to the same site again.
  localStorage.removeItem(SHARED_SITE_CODE)
  return siteCode ? generatePath(pagePaths.Share, { siteCode }) : '/home'
}

/** Logs the user in after a single sign-on. One that wasn't started here must not replace a session. */
export function useSignOnReturn() {
  const query = useQueryParams()
  const navigate = useNavigate()
  const dispatch = useAppDispatch()
  const { currentLanguageCode } = useLanguage()
  const [getIdpAccessToken] = useGetIdpAccessTokenMutation()
  const hasStarted = useRef(false)
  // An unencoded "+" arrives as a space, which no e-mail contains.
  const username = query.get('username')?.replaceAll(' ', '+')
  const geocode = query.get('geocode')

  useEffect(() => {
    // The effect can run again, for example when the language changes; the ref keeps that from
    // starting a second exchange.
    if (hasStarted.current) return
    hasStarted.current = true

    async function enter(): Promise<{ target: string; signOnFailure?: LoginFailure }> {
      if (!username) return { target: pagePaths.Login }
      if (!geocode) return { target: pagePaths.Login, signOnFailure: 'broken' }
      // takeSignOn stands first, so it runs whether or not there are tokens.
      if (!takeSignOn(username, geocode) && hasTokens()) return { target: '/home' }
      if (isSomebodyElseHere(username.toLowerCase()) && !(await agreeToLogout())) return { target: '/home' }
      const { data, error } = await getIdpAccessToken({
        username,
        geocode,
        type: 'SAML',
        currentLanguageCode,
      })
      storeEmail(username)
      dispatch(resetEndpointCaches())
      // takeTarget runs only after a success, so a failed login leaves the shared site's code
      // stored for the next attempt.
      if (data) return { target: takeTarget() }
      return { target: pagePaths.Login, signOnFailure: toLoginFailure(error) }
    }
    void enter().then(({ target, signOnFailure }) =>
      navigate(target, { replace: true, state: { signOnFailure } }),
    )
  }, [username, geocode, currentLanguageCode, getIdpAccessToken, dispatch, navigate])
}
