import { useEffect, useState } from 'react'
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import { bridge } from '@/native'

/** The device's position, once the user lets us know it. */
export function useGeoLocation({ getUserLocationOnComponentMount = false } = {}) {
  const [geoLocation, setGeoLocation] = useState<Coordinates>()
  const [isGeoLoading, setIsGeoLoading] = useState(getUserLocationOnComponentMount)

  useEffect(() => {
    if (!getUserLocationOnComponentMount) return
    bridge
      .geolocation()
      .then(setGeoLocation)
      .catch((error: unknown) => console.warn('The position is not known', error))
      .finally(() => setIsGeoLoading(false))
  }, [getUserLocationOnComponentMount])

  return { geoLocation, isGeoLoading }
}
