import { useState } from 'react'
import { APP_NAME, BUILD_NUMBER, PORTAL_ENV_CODE } from '@/config/settings'
import { bridge } from '@/native'
import { getPushNotificationRegistrationData } from '../../api/pushNotifications/registrationRecord'

const TAPS_TO_DIAGNOSIS = 7

export const getVersionInfo = () =>
  `${APP_NAME} ${PORTAL_ENV_CODE.toLowerCase() === 'prod' ? '' : PORTAL_ENV_CODE.toUpperCase()} ${BUILD_NUMBER}`

function showPushRegistration() {
  const record = getPushNotificationRegistrationData()
  // Only the support staff uses this, so a plain `alert` is enough.
  alert(record ? JSON.stringify(record, null, 2) : 'Push notification registration data missing')
}

/** On a phone, seven taps show the outcome of the last push registration. */
export function VersionInfo() {
  const [taps, setTaps] = useState(0)
  function countTap() {
    const isLast = taps + 1 === TAPS_TO_DIAGNOSIS
    setTaps(isLast ? 0 : taps + 1)
    if (isLast && bridge.isNative()) showPushRegistration()
  }
  return (
    <p className="captionDefault" aria-hidden onClick={countTap}>
      {getVersionInfo()}
    </p>
  )
}
