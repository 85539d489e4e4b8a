/*
 * Lists the geographies of three regions. They are written down by region, but exported as one
 * list sorted by name.
 */
import type { Geography } from '@/store/types'

const region = (regionCode: string, geographies: [code: string, name: string][]): Geography[] =>
  geographies.map(([code, name]) => ({ code, name, regionCode }))

/**
 * Sorting happens after the regions are merged, so "Australia / Pacific" from SG comes before
 * "Austria" from EU.
 */
export const GEOGRAPHIES = [
  ...region('EU', [
    ['AT', 'Austria'],
    ['BE', 'Belgium'],
    ['CZ', 'Czech Republic'],
    ['EU', 'Europe'],
    ['FR', 'France'],
    ['DE', 'Germany'],
    ['HU', 'Hungary'],
    ['IT', 'Italy'],
    ['NL', 'Netherlands'],
    ['PL', 'Poland'],
    ['ES', 'Spain'],
    ['SE', 'Sweden'],
    ['UK', 'United Kingdom'],
  ]),
  ...region('SG', [
    ['AU', 'Australia / Pacific'],
    ['HK', 'Hong Kong'],
    ['SG', 'Singapore'],
  ]),
  ...region('US', [
    ['BR', 'Brazil'],
    ['CA', 'Canada'],
    ['NA', 'United States of America'],
  ]),
].toSorted((a, b) => a.name.localeCompare(b.name))
