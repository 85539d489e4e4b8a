import { IN_APP_BROWSER_OPTIONS } from '@/config/constants'
import { openSystemBrowser } from '@/helpers/misc/urls'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'
import { useSetUserRegionCodeMutation } from '../api/account/accountApi'
import { getSSOCallbackUrl, getSSOReturnUrl } from '../helpers/onboardingHelpers'
import { rememberSignOn } from '../helpers/pendingSignOn'

/** The identity gateway opens a URL with this text when the user has signed in. */
const FINISHED = 'token-idp'

export interface SignOn {
  tokenUrl?: string
  useSystemBrowser?: boolean
  username: string
  geoCode: string
  regionCode: string
}

/** The user enters a password there, so it must be HTTPS or, in development, this page's own origin. */
function isSignOnAddress(tokenUrl: string | undefined): tokenUrl is string {
  try {
    const { protocol, origin } = new URL(tokenUrl ?? '')
    return protocol === 'https:' || (protocol === 'http:' && origin === location.origin)
  } catch {
    return false
  }
}

/** Opens the identity gateway. `openSignOn` resolves with false if that fails. */
export function useSignOn() {
  const [setUserRegionCode] = useSetUserRegionCodeMutation()

  const registerRegion = ({ username, geoCode, regionCode }: SignOn) =>
    setUserRegionCode({
      username,
      regionCode,
      callbackUrl: getSSOCallbackUrl(username, geoCode),
      isMobile: bridge.isNative(),
    })

  async function openSignOn(
    { tokenUrl, useSystemBrowser, username, geoCode }: SignOn,
    watch: 'onLoadStart' | 'onLoadStop',
    open: (path: string) => void,
  ) {
    if (!isSignOnAddress(tokenUrl)) return false
    rememberSignOn(username, geoCode)
    if (useSystemBrowser) {
      await openSystemBrowser(tokenUrl)
      return true
    }
    const browser = await bridge
      .openInApp(tokenUrl, IN_APP_BROWSER_OPTIONS, bridge.isNative() ? '_blank' : '_self')
      .catch((error: unknown) => logError('The sign-on page did not open', error))
    if (!browser) return false
    let isFinished = false
    browser[watch](url => {
      if (isFinished || !url.includes(FINISHED)) return
      isFinished = true
      browser.close()
      open(getSSOReturnUrl(username, geoCode))
    })
    return true
  }

  return { registerRegion, openSignOn }
}
