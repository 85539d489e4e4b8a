import { useEffect, useEffectEvent } from 'react'
import { bridge } from '@/native'
import { FOR_EVERYBODY, toast } from '@/telemetry/toast'
import { useCoreTranslation } from '../hooks/useCoreTranslation'

const look = {
  position: 'top-center',
  closeOnClick: true,
  draggable: false,
  closeButton: false,
  data: FOR_EVERYBODY,
} as const

/** Shows a toast while there is no connection, and another one when it is back. */
export function useNetworkStatusListener() {
  const label = useCoreTranslation('useNetworkStatusListener')
  const currentLabel = useEffectEvent((key: string) => label(key))

  useEffect(() => {
    let wasConnected = true
    let lossToast: ReturnType<typeof toast.error> | undefined

    function tell(isConnected: boolean) {
      if (isConnected === wasConnected) return
      wasConnected = isConnected
      if (lossToast !== undefined) toast.dismiss(lossToast)
      lossToast = undefined
      if (isConnected) toast.success(currentLabel('ConnectionRestored'), look)
      else lossToast = toast.error(currentLabel('ConnectionLost'), { ...look, autoClose: false })
    }
    const stops = [
      // Browsers may report a hidden page as offline, which must not cause a toast.
      bridge.network.onChange(isConnected => {
        if (bridge.isNative() || !document.hidden) tell(isConnected)
      }),
      bridge.app.onResume(() => tell(bridge.network.isConnected())),
    ]
    return () => stops.forEach(stop => stop())
  }, [])
}
