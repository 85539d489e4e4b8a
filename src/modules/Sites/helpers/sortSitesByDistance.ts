/*
 * Orders sites by their great-circle distance from a position. Each distance is computed once and
 * kept beside its site during the sort, and the given array is not changed.
 */
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import type { Site } from '../types/sitesState'

const EARTH_RADIUS_IN_KM = 6371
const toRadians = (degrees: number) => (degrees * Math.PI) / 180

/** The great-circle distance in kilometres. */
function getDistance(from: Coordinates, to: Coordinates) {
  const [latitude1, latitude2] = [toRadians(from.latitude), toRadians(to.latitude)]
  const halfLatitude = (latitude2 - latitude1) / 2
  // The difference may exceed 180 degrees: from -178 to 179 it is 357, but the squared sine gives
  // the same result as for 3.
  const halfLongitude = toRadians(to.longitude - from.longitude) / 2
  const a =
    Math.sin(halfLatitude) ** 2 + Math.cos(latitude1) * Math.cos(latitude2) * Math.sin(halfLongitude) ** 2
  return EARTH_RADIUS_IN_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

/** The nearest sites come first, those without coordinates last. Without a position the order stays. */
export function sortSitesByDistance(sites: Site[], position?: Coordinates) {
  // Returns the given array itself, not a copy.
  if (!position) return sites
  const distanceOf = ({ geoCoordinates }: Site) =>
    geoCoordinates ? getDistance(position, geoCoordinates) : Infinity
  // Two sites without coordinates are both at Infinity, and Infinity minus Infinity is NaN, so
  // equal distances are caught first and keep their order.
  return sites
    .map(site => ({ site, distance: distanceOf(site) }))
    .toSorted((a, b) => (a.distance === b.distance ? 0 : a.distance - b.distance))
    .map(({ site }) => site)
}
