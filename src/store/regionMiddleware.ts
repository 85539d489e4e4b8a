import type { Middleware } from '@reduxjs/toolkit'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import type { SharedAction } from './sharedReducer'
import type { StoreState } from './types'

/** Every request names the region of the chosen geography, so it is stored before the next one goes out. */
export const regionMiddleware: Middleware<object, StoreState> =
  ({ getState }) =>
  next =>
  unknownAction => {
    const result = next(unknownAction)
    const action = unknownAction as SharedAction
    if (action.type === 'GEOGRAPHY_SET') {
      const chosen = getState().Shared.geographies.list.find(({ code }) => code === action.geoCode)
      if (chosen?.regionCode) localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, chosen.regionCode)
    }
    return result
  }
