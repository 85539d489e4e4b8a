import { useState } from 'react'
import { APP_NAME, BUILD_NUMBER, PORTAL_ENV_CODE } from '@/config/settings'
import { bridge } from '@/native'
import { getPushNotificationRegistrationData } from '../../api/pushNotifications/registrationRecord'

const TAPS_TO_DIAGNOSIS = 7

export const getVersionInfo = () =>
  `${APP_NAME} ${PORTAL_ENV_CODE === 'prod' ? '' : PORTAL_ENV_CODE.toUpperCase()} ${BUILD_NUMBER}`

function showPushRegistration() {
  const record = getPushNotificationRegistrationData()
  // A plain system dialog, for the support staff who ask for it.
  alert(record ? JSON.stringify(record, null, 2) : 'Push notification registration data missing')
}

/** The app's version; seven taps on a phone show how its push registration went. */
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
