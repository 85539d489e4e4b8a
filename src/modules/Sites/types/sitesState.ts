/*
 * Describes the sites, their addresses and the module's stored state. Most details may be missing
 * or null, so readers need a fallback for both.
 */
import type { Coordinates } from '@/components/molecules/Map/coordinates'
import type { ActiveSite, Currency } from '@/modules/Core/types/coreState'

export interface Address {
  line1?: string | null
  line2?: string | null
  line3?: string | null
  city?: string | null
  postalCode?: string | null
  stateOrProvince?: string | null
  country?: string | null
}

/** A site as the site lists return it. */
export interface Site {
  id: string
  name: string
  locationtype: string
  contractId?: string
  additionalInfo?: { markdown?: string | null; html?: string | null } | null
  address?: Address | null
  /**
   * Without these a site gets no marker and sorts behind the others when a position is known.
   */
  geoCoordinates?: Coordinates | null
  images?: string[] | null
  siteMapImage?: string | null
  selfRegistrationDuration?: number | null
  currency?: Currency | null
  /**
   * Compared with 1 in isVisibleSite; a missing or null level never hides a site.
   */
  siteAccessRestrictionLevelId?: number | null
}

export interface SitesState {
  list: Site[]
  /** The sites that were active before, the latest first. */
  visited: ActiveSite[]
  loading: boolean
  locks: { siteUpdateLock: boolean }
}
