/** In decimal degrees. */
export interface Coordinates {
  latitude: number
  longitude: number
}

export interface MapMarker<Data = unknown> {
  coordinates: Coordinates
  /** The address of the marker's picture. */
  icon: string
  /** Handed back when the marker is chosen. */
  data?: Data
}

export const toPosition = ({ latitude, longitude }: Coordinates) => ({ lat: latitude, lng: longitude })
