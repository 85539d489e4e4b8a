import { useEffect, useState } from 'react'
import { bridge } from '@/native'

/** True until the device has reported its state. */
export function useIsOnline() {
  const [isOnline, setIsOnline] = useState(true)
  useEffect(() => {
    let isOutdated = false
    const follow = (connected: boolean) => {
      // A change reported while `status()` is pending is newer than its answer, which must then
      // not overwrite it.
      isOutdated = true
      setIsOnline(connected)
    }
    const stop = bridge.network.onChange(follow)
    void bridge.network.status().then(connected => {
      if (!isOutdated) setIsOnline(connected)
    })
    // The flag also stops an answer that arrives after the unmount.
    return () => {
      isOutdated = true
      stop()
    }
  }, [])
  return isOnline
}
