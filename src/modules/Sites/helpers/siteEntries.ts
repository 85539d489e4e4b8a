import type { Geography } from '@/store/types'
import type { Address, Site } from '../types/sitesState'

export interface Position {
  longitude: number
  latitude: number
}

/** A site as the selection pages work on it, with its address as one text. */
export interface SiteListEntry extends Site {
  strAddress: string
}

const addressParts: (keyof Address)[] = [
  'line1',
  'line2',
  'line3',
  'city',
  'postalCode',
  'stateOrProvince',
  'country',
]

const joinAddress = (address: Address | null | undefined) =>
  addressParts
    .map(part => address?.[part])
    .filter(Boolean)
    .join(',')

const EARTH_RADIUS_IN_KM = 6371
const toRadians = (degrees: number) => (degrees * Math.PI) / 180

/** The great-circle distance in kilometres. */
export function getDistance(from: Position, to: Position) {
  const [latitude1, latitude2] = [toRadians(from.latitude), toRadians(to.latitude)]
  const halfLatitude = (latitude2 - latitude1) / 2
  const halfLongitude = toRadians(to.longitude - from.longitude) / 2
  const a =
    Math.sin(halfLatitude) ** 2 + Math.cos(latitude1) * Math.cos(latitude2) * Math.sin(halfLongitude) ** 2
  return EARTH_RADIUS_IN_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

/** The nearest sites first, those without a place on the map last; without a position the order stays. */
export function sortSitesByDistance<Item extends Site>(sites: Item[], position?: Position) {
  if (!position) return sites
  const distanceOf = ({ geoCoordinates }: Item) =>
    geoCoordinates ? getDistance(position, geoCoordinates) : Infinity
  return sites
    .map(site => ({ site, distance: distanceOf(site) }))
    .toSorted((a, b) => (a.distance === b.distance ? 0 : a.distance - b.distance))
    .map(({ site }) => site)
}

export const toEntries = (sites: Site[], position?: Position): SiteListEntry[] =>
  sortSitesByDistance(sites, position).map(site => ({ ...site, strAddress: joinAddress(site.address) }))

export const getSitesByCurrentCountry = <Item extends Site>(sites: Item[], geography?: Geography) =>
  sites.filter(({ address }) => Boolean(address?.country && geography?.name.includes(address.country)))

/** The sites visited last first, in the order of the visits; the others behind them. */
export function sortSitesByLastVisited<Item extends Site>(sites: Item[], visited: { id: string }[]) {
  const places = new Map(visited.map(({ id }, index) => [id, index]))
  const placeOf = ({ id }: Item) => places.get(id) ?? visited.length
  return sites.toSorted((a, b) => placeOf(a) - placeOf(b))
}

export interface SiteSection {
  titleKey: string
  sites: SiteListEntry[]
}

/** A visited site in the user's country stands in both of their sections, and in no other. */
export function getSections(entries: SiteListEntry[], visited: { id: string }[], geography?: Geography) {
  const visitedIds = new Set(visited.map(({ id }) => id))
  const visitedSites = entries.filter(({ id }) => visitedIds.has(id))
  const inCountry = getSitesByCurrentCountry(entries, geography)
  const countryIds = new Set(inCountry.map(({ id }) => id))
  const others = entries.filter(({ id }) => !visitedIds.has(id) && !countryIds.has(id))
  const sections: SiteSection[] = [
    { titleKey: 'Recently visited', sites: sortSitesByLastVisited(visitedSites, visited) },
    { titleKey: 'Sites in your country', sites: inCountry },
    { titleKey: 'All other sites', sites: others },
  ]
  return sections.filter(({ sites }) => sites.length > 0)
}

/** The beginning of the sections, as many sites as have been scrolled to. */
export function takeSites(sections: SiteSection[], count: number) {
  let left = count
  return sections.flatMap(section => {
    const sites = section.sites.slice(0, Math.max(0, left))
    left -= sites.length
    return sites.length > 0 ? { ...section, sites } : []
  })
}
