/*
 * Holds the answer bodies for the mocked site calls. The bodies are looked up by export name in
 * mockResponse, so renaming one means changing it there too. The sites differ on purpose in what
 * they lack, as a real list may.
 */
import type { Site } from '../types/sitesState'

/**
 * Starts with empty or null details, except for the currency; `details` is spread last and
 * overrides them.
 */
const site = (id: string, name: string, details: Partial<Site> = {}): Site => ({
  id,
  name,
  locationtype: 'Site',
  additionalInfo: null,
  address: null,
  geoCoordinates: null,
  images: [],
  siteMapImage: '',
  selfRegistrationDuration: null,
  currency: { currencyName: 'Euro', currencySymbol: '€', isoCode: 'EUR', exchangeRate: 1, precision: 2 },
  ...details,
})

const riverside = site('8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c03', 'Riverside House', {
  additionalInfo: { markdown: 'Reception opens at **7:30**.', html: null },
  address: { line1: '12 Quai des Tanneurs', city: 'Lyon', postalCode: '69002', country: 'France' },
  geoCoordinates: { latitude: 45.7578, longitude: 4.832 },
})
const harbour = site('8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c13', 'Harbour Court', {
  address: { line1: '4 Dock Street', city: 'Leeds', postalCode: 'LS10 1NE', country: 'United Kingdom' },
  geoCoordinates: { latitude: 53.7935, longitude: -1.5358 },
})
/**
 * Has neither address nor coordinates, so it gets no map marker and an empty address text.
 */
const oldMill = site('8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c23', 'The Old Mill')

export const nothing = {}
export const sites = { sites: [riverside, harbour, oldMill] }
/**
 * Adds a site with an address but no coordinates, one with neither, and one with coordinates but
 * no address.
 */
export const publicSites = {
  sites: [
    ...sites.sites,
    site('8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c33', 'Station Yard', {
      address: { city: 'Ghent', country: 'Belgium' },
    }),
    site('8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c43', 'Park Gate'),
    site('8a4b6f0e-7c7a-4d0b-8d53-3d5f0f8f3c53', 'Observatory Hill', {
      geoCoordinates: { latitude: 48.8365, longitude: 2.3364 },
    }),
  ],
}
/**
 * Reuses the id and name of a listed site, so a lookup by code leads to one that the list also
 * contains.
 */
export const siteByCode = {
  contract: { id: '1d2c9a64-2b1e-4f5e-9c0d-8b1f3f6a2b02', name: 'Northwind Campus' },
  site: { id: riverside.id, name: riverside.name },
}
