/*
 * Turns the sites that have coordinates into map markers and skips the rest. The selected site
 * gets the active icon, each marker carries its site in `data`, and a missing list gives no
 * markers.
 */
import type { Site } from '../types/sitesState'

interface Markers<Item> {
  sites?: Item[]
  selectedSiteId?: string
  inactiveMarkerIcon: string
  activeMarkerIcon: string
}

export const getMarkersFromSites = <Item extends Site>({
  sites = [],
  selectedSiteId,
  inactiveMarkerIcon,
  activeMarkerIcon,
}: Markers<Item>) =>
  sites.flatMap(site =>
    site.geoCoordinates
      ? {
          id: site.id,
          icon: site.id === selectedSiteId ? activeMarkerIcon : inactiveMarkerIcon,
          coordinates: site.geoCoordinates,
          data: { site },
        }
      : [],
  )
