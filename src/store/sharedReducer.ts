/*
 * Holds the geographies and the language, and decides whose language choice counts. A choice
 * marked as the user's own blocks the account's preference until the language is reset. Actions of
 * other slices pass through here too, and those without a case return the same state object.
 */
import type { Geography, SharedState, SliceAction } from './types'

const DEFAULT_LANGUAGE = { currentLanguageCode: 'en-US', isUserSelected: false }

export const sharedDefaultState: SharedState = {
  geographies: { list: [], defaultGeoCode: '' },
  language: DEFAULT_LANGUAGE,
  locks: {},
}

export type SharedAction =
  | { type: 'GEOGRAPHIES_RETURNED'; geographiesList: Geography[]; defaultGeoCode: string }
  | { type: 'APPLY_LANGUAGE'; code: string; isUserSelected: boolean }
  | { type: 'RESET_LANGUAGE' }

/** Data of the device rather than of a user, which is kept after a logout: geographies and language. */
export function sharedReducer(state = sharedDefaultState, action: SliceAction): SharedState {
  switch (action.type) {
    case 'GEOGRAPHIES_RETURNED':
      return {
        ...state,
        geographies: { list: action.geographiesList, defaultGeoCode: action.defaultGeoCode },
        locks: { ...state.locks, getGeographies: false },
      }
    case 'GEOGRAPHY_SET':
      // The code is stored even if the list lacks it; `regionMiddleware` then leaves the stored
      // region as it was.
      return { ...state, geographies: { ...state.geographies, defaultGeoCode: action.geoCode } }
    case 'APPLY_LANGUAGE': {
      const { code: currentLanguageCode, isUserSelected } = action
      return { ...state, language: { currentLanguageCode, isUserSelected } }
    }
    case 'RESET_LANGUAGE':
      return { ...state, language: DEFAULT_LANGUAGE }
    case 'STORED_USER_TRUSTED':
    case 'USER_CONTEXT_RETURNED': {
      const preferredCode = action.user.preferredLanguage?.languageCode
      if (state.language.isUserSelected || !preferredCode) return state
      // `isUserSelected` stays false here, so the next account to sign in can change the language
      // again.
      return { ...state, language: { ...state.language, currentLanguageCode: preferredCode } }
    }
    default:
      return state
  }
}
