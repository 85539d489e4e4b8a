import { useEffect } from 'react'
import { startPhoneServices } from '@/modules/moduleFiles'
import { bridge } from '@/native'
import { logError } from '@/telemetry/logError'

/** Starts the modules' background work in the phone app. */
export function usePhoneServices() {
  useEffect(() => {
    if (!bridge.isNative()) return
    startPhoneServices().catch((error: unknown) => logError('A service of the phone did not start', error))
  }, [])
}
