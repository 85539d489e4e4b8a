/** In decimal degrees. */
export interface Coordinates {
  latitude: number
  longitude: number
}

export interface MapMarker<Data = unknown> {
  coordinates: Coordinates
  /** The URL of the marker's image. */
  icon: string
  /** Passed to `onMarkerClick`. */
  data?: Data
}

export const toPosition = ({ latitude, longitude }: Coordinates) => ({ lat: latitude, lng: longitude })
