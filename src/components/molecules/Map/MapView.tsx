import { useMap } from '@vis.gl/react-google-maps'
import { useEffect } from 'react'
import { toPosition, type Coordinates, type MapMarker } from './coordinates'

interface MapViewProps {
  center: Coordinates
  zoom: number
  /** The view is fitted to these markers. If there are none, `center` and `zoom` apply. */
  markers: MapMarker[]
}

/** Moves the map when its props change. In between, the user can move it freely. */
export function MapView({ center: { latitude, longitude }, zoom, markers }: MapViewProps) {
  const map = useMap()

  useEffect(() => map?.setCenter(toPosition({ latitude, longitude })), [map, latitude, longitude])
  useEffect(() => map?.setZoom(zoom), [map, zoom])

  useEffect(() => {
    if (!map || markers.length === 0) return
    const bounds = new google.maps.LatLngBounds()
    for (const { coordinates } of markers) bounds.extend(toPosition(coordinates))
    map.fitBounds(bounds)
  }, [map, markers])

  return null
}
