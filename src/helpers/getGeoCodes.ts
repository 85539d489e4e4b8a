/*
 * Finds the geography in use and looks up its region.
 */
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import type { SharedState } from '@/store/types'

/** The user's geography, and the region of its servers. */
export function getGeoCodes({ list, defaultGeoCode }: SharedState['geographies']) {
  // A stored choice wins over the default; a code that isn't in the list gets an empty region.
  const currentGeoCode = localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_GEO_CODE) ?? defaultGeoCode
  const currentRegionCode = list.find(({ code }) => code === currentGeoCode)?.regionCode ?? ''
  return { defaultGeoCode, currentGeoCode, currentRegionCode }
}
