import { useCallback, useEffect, useState } from 'react'
import { bridge } from '@/native'
import type { Position } from '../helpers/siteEntries'

/** The device's position, once the user lets us know it. */
export function useGeoLocation({ getUserLocationOnComponentMount = false } = {}) {
  const [geoLocation, setGeoLocation] = useState<Position>()
  const [isGeoLoading, setIsGeoLoading] = useState(getUserLocationOnComponentMount)

  const getGeoLocation = useCallback(
    () =>
      bridge
        .geolocation()
        .then(setGeoLocation)
        .catch((error: unknown) => console.warn('The position is not known', error))
        .finally(() => setIsGeoLoading(false)),
    [],
  )
  useEffect(() => {
    if (getUserLocationOnComponentMount) void getGeoLocation()
  }, [getUserLocationOnComponentMount, getGeoLocation])

  return { geoLocation, getGeoLocation, isGeoLoading }
}
