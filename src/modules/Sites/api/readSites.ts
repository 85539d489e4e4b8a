import { requirePresent } from '@/api/requirePresent'
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import type { Received } from '@/helpers/fillMissing'
import { readItems } from '@/helpers/readItems'
import type { Site } from '../types/sitesState'

interface ReceivedSite extends Omit<Site, 'geoCoordinates'> {
  geoCoordinates?: Received<Coordinates> | null
}

/** A single marker without a position would keep all others off the map. */
const isPlace = (coordinates: ReceivedSite['geoCoordinates']): coordinates is Coordinates =>
  Number.isFinite(coordinates?.latitude) && Number.isFinite(coordinates?.longitude)

/** An answer without a list is a failure, not an empty list. */
export const readSites = ({ sites }: { sites?: (ReceivedSite | null)[] | null }): Site[] =>
  readItems(requirePresent(sites)).map(site => ({
    ...site,
    geoCoordinates: isPlace(site.geoCoordinates) ? site.geoCoordinates : null,
  }))
