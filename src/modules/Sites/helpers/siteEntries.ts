/*
 * Prepares sites for the list: sorts them by distance if a position is given, then adds the
 * address as one text to a copy of each site.
 */
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import type { Address, Site } from '../types/sitesState'
import { sortSitesByDistance } from './sortSitesByDistance'

/** A site with its address as one text, which is displayed and searched. */
export interface SiteListEntry extends Site {
  strAddress: string
}

/**
 * The order here is the order in the joined text.
 */
const addressParts: (keyof Address)[] = [
  'line1',
  'line2',
  'line3',
  'city',
  'postalCode',
  'stateOrProvince',
  'country',
]

/**
 * Null and empty parts are dropped, so no double commas arise; a site without an address gets an
 * empty string.
 */
const joinAddress = (address: Address | null | undefined) =>
  addressParts
    .map(part => address?.[part])
    .filter(Boolean)
    .join(',')

export const toEntries = (sites: Site[], position?: Coordinates): SiteListEntry[] =>
  sortSitesByDistance(sites, position).map(site => ({ ...site, strAddress: joinAddress(site.address) }))
