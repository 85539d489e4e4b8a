import { SECOND } from '@/config/constants'
import { ENV_DEFAULT_THEME, NOTIFICATION_APP_ID } from '@/config/settings'
import { forgetInputs } from '@/helpers/keptInput'
import { inTime } from '@/helpers/misc/wait'
import { bridge } from '@/native'
import type { AppThunk } from '@/store/types'
import { agreeToLogout } from '../helpers/logoutConsent'
import { removeTokens } from '../helpers/tokensHelpers'
import { applyTheme, removeTheme } from '../theme/theme'
import { flushUserData, resetEndpointCaches } from './deviceData'

const TUTORIAL_FLAGS = ['service_request_tutorial', 'service_request_light_tutorial']
const PUSH_UNREGISTER_TIMEOUT = 5 * SECOND

async function unregisterPhone() {
  const { unregisterPushNotification } = await import('../api/pushNotifications/pushNotificationsApi')
  const [device] = await Promise.all([bridge.device(), bridge.push.removeAllListeners()])
  await unregisterPushNotification({ installationId: device.id, appId: NOTIFICATION_APP_ID })
}

/** Runs before the tokens are removed, as the call needs one. A failure must not prevent the logout. */
async function tryToUnregisterPhone() {
  if (!bridge.push.isAvailable()) return
  try {
    await inTime(unregisterPhone(), PUSH_UNREGISTER_TIMEOUT)
  } catch (error) {
    console.error('Error ending push notifications', error)
  }
}

/** Ends the session without a question. */
export const endSession = (): AppThunk<Promise<void>> => async dispatch => {
  await tryToUnregisterPhone()
  // Before the tokens: removing those reloads the other tabs, which would restore their forms' input.
  forgetInputs()
  removeTokens()
  await flushUserData()
  if (ENV_DEFAULT_THEME.length > 0) applyTheme()
  else removeTheme()
  dispatch({ type: 'RESET_STATE' })
  dispatch(resetEndpointCaches())
  for (const flag of TUTORIAL_FLAGS) localStorage.removeItem(flag)
}

/** Resolves with false if the user would rather stay. `leave` runs as soon as they have decided to go. */
export const logout =
  (leave?: () => unknown): AppThunk<Promise<boolean>> =>
  async dispatch => {
    if (!(await agreeToLogout())) return false
    leave?.()
    await dispatch(endSession())
    return true
  }
