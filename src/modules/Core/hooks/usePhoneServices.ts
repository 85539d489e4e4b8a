import { useEffect } from 'react'
import { startPhoneServices } from '@/modules/moduleFiles'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'

/** Starts what the modules do on a phone while nobody looks at their screens. */
export function usePhoneServices() {
  useEffect(() => {
    if (!bridge.isNative()) return
    startPhoneServices().catch((error: unknown) => logError('A service of the phone did not start', error))
  }, [])
}
