/*
 * Asks the native bridge once for the device's position and reports whether the answer is still
 * awaited. Without the option nothing is requested and both values keep their initial state.
 */
import { useEffect, useState } from 'react'
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import { bridge } from '@/native'

/**
 * Waits at most 5 seconds and accepts no cached position.
 */
const CURRENT_POSITION: PositionOptions = { enableHighAccuracy: true, timeout: 5000, maximumAge: 0 }

/** The device's position; undefined if the user doesn't grant access to it. */
export function useGeoLocation({ getUserLocationOnComponentMount = false } = {}) {
  const [geoLocation, setGeoLocation] = useState<Coordinates>()
  // Starts as true when a position is requested, so the first render already counts as loading.
  const [isGeoLoading, setIsGeoLoading] = useState(getUserLocationOnComponentMount)

  useEffect(() => {
    if (!getUserLocationOnComponentMount) return
    bridge
      .geolocation(CURRENT_POSITION)
      .then(setGeoLocation)
      .catch((error: unknown) => console.warn('The position is not known', error))
      .finally(() => setIsGeoLoading(false))
  }, [getUserLocationOnComponentMount])

  return { geoLocation, isGeoLoading }
}
