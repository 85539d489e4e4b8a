import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { GOOGLE_MAPS_API_KEY } from '@/config/settings'
import { lazyPart } from '@/helpers/lazyPart'
import type { GoogleMapProps } from './GoogleMap'
import { MapUnavailable } from './MapUnavailable'

const GoogleMap = lazyPart(() => import('./GoogleMap'), { Waiting: LoadingPage, Failed: MapUnavailable })

/** A map with markers and the user's position. Builds without an API key for maps show a message instead. */
export function Map<Data>(props: GoogleMapProps<Data>) {
  if (!GOOGLE_MAPS_API_KEY) return <MapUnavailable />
  return <GoogleMap {...(props as GoogleMapProps<unknown>)} />
}
