import { lazy, Suspense } from 'react'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { GOOGLE_MAPS_API_KEY } from '@/config/settings'
import type { GoogleMapProps } from './GoogleMap'
import { MapUnavailable } from './MapUnavailable'

const GoogleMap = lazy(() => import('./GoogleMap').catch(() => ({ default: MapUnavailable })))

/** A map with the user's position and markers to choose from; a build without a maps key says that it has none. */
export function Map<Data>(props: GoogleMapProps<Data>) {
  if (!GOOGLE_MAPS_API_KEY) return <MapUnavailable />
  return (
    <Suspense fallback={<LoadingPage />}>
      <GoogleMap {...(props as GoogleMapProps<unknown>)} />
    </Suspense>
  )
}
