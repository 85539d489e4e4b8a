/*
 * Puts pins on the map from an effect and renders nothing itself. When the map or the list
 * changes, the old clusterer is taken off and new pins are built.
 */
import { MarkerClusterer } from '@googlemaps/markerclusterer'
import { useMap } from '@vis.gl/react-google-maps'
import { useEffect, useEffectEvent } from 'react'
import { toPosition, type MapMarker } from './coordinates'

interface MapMarkersProps {
  markers: MapMarker[]
  onMarkerClick?: (data: unknown) => void
}

/** Shows the markers on the map. Markers that would overlap are combined into one with their number. */
export function MapMarkers({ markers, onMarkerClick }: MapMarkersProps) {
  const map = useMap()
  // An effect event sees the latest `onMarkerClick`, so a new callback doesn't rebuild the pins.
  // Falsy data, such as 0, counts as none.
  const choose = useEffectEvent((data: unknown) => {
    if (data) onMarkerClick?.(data)
  })

  useEffect(() => {
    if (!map) return undefined
    const pins = markers.map(({ coordinates, icon, data }) => {
      const pin = new google.maps.Marker({ position: toPosition(coordinates), icon })
      pin.addListener('click', () => choose(data))
      return pin
    })
    const clusterer = new MarkerClusterer({ map, markers: pins })
    // Without this, the old pins would stay beside the new ones.
    return () => clusterer.setMap(null)
  }, [map, markers])

  return null
}
