import type { Middleware } from '@reduxjs/toolkit'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import type { SliceAction, StoreState } from './types'

/** Stores the selected geography and its region at once, because the next request already sends the region. */
export const regionMiddleware: Middleware<object, StoreState> = store => next => unknownAction => {
  const result = next(unknownAction)
  const action = unknownAction as SliceAction
  if (action.type === 'GEOGRAPHY_SET') {
    localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_GEO_CODE, action.geoCode)
    const chosen = store.getState().Shared.geographies.list.find(({ code }) => code === action.geoCode)
    if (chosen?.regionCode) localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, chosen.regionCode)
  }
  return result
}
