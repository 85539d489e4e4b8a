/*
 * Defines the sites that a user can select, with their address, currency and theme. `site`
 * completes the details with what the sites have in common, and `SITES` gathers the results for
 * `findSite`. Four sites are exported by name, so that the service lists can refer to their ids
 * and codes. All are created once, when the module loads, so callers share the same objects.
 */
import type { Contract } from '@/modules/Core/types/coreState'
import type { Site } from '@/modules/Sites/types/sitesState'
import { photo } from './pictures.ts'
import { INLAND, WATERSIDE } from './themes.ts'

const euro = { currencyName: 'Euro', currencySymbol: '€', isoCode: 'EUR', exchangeRate: 1, precision: 2 }
/**
 * The rate counts from the euro, whose own rate is 1: 100 euros correspond to 85 pounds.
 */
const pound = {
  currencyName: 'Pound sterling',
  currencySymbol: '£',
  isoCode: 'GBP',
  exchangeRate: 0.85,
  precision: 2,
}

/**
 * Must be declared before the first call of `site`, which reads its id while the module loads.
 */
export const CONTRACT: Contract = {
  id: '0c6f2a1e-64d5-4f0b-9a37-1f0c5b7e9d10',
  code: 'HAL-01',
  name: 'Halden Group',
}

/** Users type or scan the code to select the site. */
export interface GatewaySite extends Site {
  /**
   * Also the prefix of the service ids, so two sites must not share a code.
   */
  code: string
  /**
   * Holds `WATERSIDE` or `INLAND`, for which each brand has its own colours.
   */
  themeId: string
}

/**
 * The details are spread last, so they win over the defaults: a site that passes `images: []` has
 * no image, while the others get two made from their name. `Omit` keeps callers from setting the
 * two fields that are the same for all sites.
 */
const site = (details: Omit<GatewaySite, 'locationtype' | 'contractId'>): GatewaySite => ({
  locationtype: 'Site',
  contractId: CONTRACT.id,
  images: [photo(details.name), photo(`Welcome to ${details.name}`)],
  ...details,
})

export const RIVERSIDE = site({
  id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a101',
  code: 'LYO-RIV',
  name: 'Riverside Campus',
  themeId: WATERSIDE,
  address: { line1: '12 quai des Tanneurs', postalCode: '69002', city: 'Lyon', country: 'France' },
  geoCoordinates: { latitude: 45.7485, longitude: 4.8267 },
  additionalInfo: {
    markdown: 'Reception is open from **7:30 to 19:00**. Bicycles are parked behind building C.',
  },
  currency: euro,
})

export const OBSERVATORY = site({
  id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a102',
  code: 'PAR-OBS',
  name: 'Observatory Tower',
  themeId: WATERSIDE,
  address: { line1: '48 avenue du Lion', postalCode: '75014', city: 'Paris', country: 'France' },
  geoCoordinates: { latitude: 48.8341, longitude: 2.3326 },
  additionalInfo: { markdown: 'The lifts to floors 20 and above start on the mezzanine.' },
  currency: euro,
})

export const MILL_YARD = site({
  id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a103',
  code: 'LON-MIL',
  name: 'Mill Yard',
  themeId: INLAND,
  address: { line1: '3 Mill Yard', postalCode: 'E1 8PZ', city: 'London', country: 'United Kingdom' },
  geoCoordinates: { latitude: 51.5116, longitude: -0.0687 },
  additionalInfo: { markdown: 'Visitors sign in at the **north gate**.' },
  currency: pound,
})

/** Offers accommodation. */
export const HARBOUR_COURT = site({
  id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a104',
  code: 'GEN-HAR',
  name: 'Harbour Court',
  themeId: WATERSIDE,
  address: { line1: 'Kaai 41', postalCode: '9000', city: 'Ghent', country: 'Belgium' },
  geoCoordinates: { latitude: 51.0632, longitude: 3.7341 },
  currency: euro,
})

/** Edge cases for lists: a long name, no address, no coordinates, no image, and restricted access. */
const OTHERS = [
  site({
    id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a105',
    code: 'GRE-CEN',
    name: 'Centre for Research and Development of Alpine Materials, Building Two',
    themeId: WATERSIDE,
    address: { line1: '7 rue des Glaciers', postalCode: '38000', city: 'Grenoble', country: 'France' },
    geoCoordinates: { latitude: 45.1885, longitude: 5.7245 },
    additionalInfo: { markdown: 'Please bring your badge: the laboratories are locked.' },
    currency: euro,
  }),
  site({
    id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a106',
    code: 'OLD-MIL',
    name: 'The Old Mill',
    themeId: INLAND,
    images: [],
    currency: pound,
  }),
  site({
    id: '5b1d8c52-7f0e-4c55-8a49-2f6f7ce0a107',
    code: 'LEE-DOC',
    name: 'Dock Street Works',
    themeId: INLAND,
    address: { line1: '4 Dock Street', postalCode: 'LS10 1NE', city: 'Leeds', country: 'United Kingdom' },
    geoCoordinates: { latitude: 53.7935, longitude: -1.5358 },
    siteAccessRestrictionLevelId: 1,
    currency: pound,
  }),
]

/**
 * Ids must be unique here, because the search stops at the first match.
 */
export const SITES = [RIVERSIDE, OBSERVATORY, MILL_YARD, HARBOUR_COURT, ...OTHERS]

/**
 * Compares the whole id, including its case. A null, missing or unknown id gives undefined, which
 * callers have to handle.
 */
export const findSite = (id?: string | null) => SITES.find(site => site.id === id)
