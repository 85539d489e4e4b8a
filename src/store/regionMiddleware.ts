import type { Middleware } from '@reduxjs/toolkit'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import type { SharedAction } from './sharedReducer'
import type { StoreState } from './types'

/** Every request names the region of the chosen geography, so both are stored before the next one goes out. */
export const regionMiddleware: Middleware<object, StoreState> = store => next => unknownAction => {
  const result = next(unknownAction)
  const action = unknownAction as SharedAction
  if (action.type === 'GEOGRAPHY_SET') {
    localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_GEO_CODE, action.geoCode)
    const chosen = store.getState().Shared.geographies.list.find(({ code }) => code === action.geoCode)
    if (chosen?.regionCode) localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, chosen.regionCode)
  }
  return result
}
