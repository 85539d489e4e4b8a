/*
 * Keeps the module's state, above all the recently visited sites. Each case returns a new object
 * or the shared default state and never changes the current one.
 */
import type { ActiveSite } from '@/modules/Core/types/coreState'
import type { SliceAction } from '@/store/types'
import { MAX_VISITED_SITES_TO_DISPLAY } from '../config'
import type { SitesState } from '../types/sitesState'

export type SitesAction =
  { type: 'ADD_LAST_VISITED_SITE'; site: ActiveSite } | { type: 'SITES_UPDATING_SUCCESS' }

export const defaultState: SitesState = {
  list: [],
  visited: [],
  loading: false,
  locks: { siteUpdateLock: false },
}

export function sitesReducer(state = defaultState, action: SliceAction): SitesState {
  switch (action.type) {
    case 'RESET_STATE':
    // A login may replace another user's session, whose sites must not be shown to the new user.
    case 'LOGGED_IN':
      return defaultState
    case 'ADD_LAST_VISITED_SITE': {
      // Removing the earlier entry first keeps each id unique, and cutting after the new site is
      // put in front drops the oldest.
      const others = state.visited.filter(({ id }) => id !== action.site.id)
      return { ...state, visited: [action.site, ...others].slice(0, MAX_VISITED_SITES_TO_DISPLAY) }
    }
    case 'SITES_UPDATING_SUCCESS':
      return { ...state, locks: { siteUpdateLock: false } }
    // Returning the same object for other actions keeps selectors from seeing a change.
    default:
      return state
  }
}
