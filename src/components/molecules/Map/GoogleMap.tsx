/*
 * Loads the Google Maps API and then draws a map with markers and the user's position. The outer
 * component provides the API, the inner one follows its loading status and chooses between
 * message, spinner and map. `MapView` and `MapMarkers` sit inside `Map`, because they get the map
 * instance from its context.
 */
import { APILoadingStatus, APIProvider, Map, Marker, useApiLoadingStatus } from '@vis.gl/react-google-maps'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { GOOGLE_MAPS_API_KEY } from '@/config/settings'
import { partId } from '@/helpers/partId'
import { toPosition, type Coordinates, type MapMarker } from './coordinates'
import { MapMarkers } from './MapMarkers'
import { MapUnavailable } from './MapUnavailable'
import { MapView } from './MapView'
import { getUserMarkerIcon } from './markerIcons'
import styles from './Map.module.css'

export interface GoogleMapProps<Data> {
  center: Coordinates
  zoom?: number
  /**
   * Should keep its identity between renders: a new array makes the pins be built again and, with
   * `fitMapToMarkers`, moves the view.
   */
  markers?: MapMarker<Data>[]
  onMarkerClick?: (data: Data) => void
  /** The user's position. */
  positionCoordinates?: Coordinates
  /** Zooms out or in so that all markers are visible. */
  fitMapToMarkers?: boolean
  height?: string
  width?: string
  'data-testid'?: string
}

const LIBRARIES = ['geometry']
/**
 * One shared array, because effects depend on `markers`. A new `[]` for each render would run them
 * each time.
 */
const NO_MARKERS: MapMarker[] = []

export default function GoogleMap(props: GoogleMapProps<unknown>) {
  return (
    <APIProvider apiKey={GOOGLE_MAPS_API_KEY} libraries={LIBRARIES}>
      <LoadedMap {...props} />
    </APIProvider>
  )
}

/**
 * A component of its own, since the loading status can be read only below `APIProvider`.
 * `defaultCenter` and `defaultZoom` set the first view, and `MapView` applies later changes.
 */
function LoadedMap({
  center,
  zoom = 12,
  markers = NO_MARKERS,
  onMarkerClick,
  positionCoordinates,
  fitMapToMarkers = false,
  height = '100%',
  width = '100%',
  'data-testid': testId,
}: GoogleMapProps<unknown>) {
  const status = useApiLoadingStatus()
  if (status === APILoadingStatus.FAILED || status === APILoadingStatus.AUTH_FAILURE)
    return <MapUnavailable />
  // Covers the time before loading starts as well as the loading itself.
  if (status !== APILoadingStatus.LOADED) return <LoadingPage />
  return (
    <div className={styles.wrapper} data-testid={partId(testId, 'map-wrapper')}>
      <Map
        className={styles.map}
        style={{ height, width }}
        defaultCenter={toPosition(center)}
        defaultZoom={zoom}
        streetViewControl={false}
        mapTypeControl={false}
      >
        <MapView center={center} zoom={zoom} markers={fitMapToMarkers ? markers : NO_MARKERS} />
        <MapMarkers markers={markers} onMarkerClick={onMarkerClick} />
        {positionCoordinates && (
          <Marker position={toPosition(positionCoordinates)} icon={getUserMarkerIcon()} clickable={false} />
        )}
      </Map>
    </div>
  )
}
