/*
 * Defines the union of actions that the Core reducer accepts. `Payloads` maps each action type to
 * its extra members, and `CoreAction` turns every entry into an object type with a literal `type`.
 * A new action therefore starts as a new entry here.
 */
import type {
  ActiveSite,
  AppVersionInfo,
  AvailableService,
  CoreState,
  CoreUser,
  MsTeamsContext,
  PersistDescriptor,
  PreferredLocation,
  Theme,
} from './coreState'

/**
 * `object` stands for an action without members of its own.
 */
interface Payloads {
  RESET_STATE: object
  SET_DATA_TRACKING: { dataTracking: boolean }
  GEOGRAPHY_SET: { geoCode: string }
  USERNAME_SET: { username: string }
  LOGGED_IN: { currentGeoCode?: string; username?: string; isGuest?: boolean; isSSOUser?: boolean }
  TOKEN_REFRESH_START: object
  TOKEN_REFRESH_END: object
  CLEAR_ERRORS: object
  USER_CONTEXT_FETCHING: object
  USER_CONTEXT_FETCHED: object
  USER_CONTEXT_FAILED: object
  /**
   * The reducer takes over `state` and doesn't read `user`.
   */
  STORED_USER_TRUSTED: { state: CoreState; user: CoreUser }
  USER_CONTEXT_RETURNED: {
    user: Partial<CoreUser>
    context: { site?: ActiveSite | null; currentGeoCode?: string }
    access: Partial<CoreState['access']>
  }
  CLEAR_SITE_ID_BEFORE_CHANGE: object
  USER_CONTEXT_UPDATING: object
  USER_CONTEXT_UPDATE_FINISHED: object
  USER_CONTEXT_UPDATE_ACCEPTED: {
    mobile?: string
    preferredLanguageId?: string
    preferredLocation?: PreferredLocation
  }
  CLEAR_SITE_CONTEXT: object
  AVAILABLE_SERVICES_FETCHING: object
  AVAILABLE_SERVICES_FETCHED: { isMissing: boolean }
  AVAILABLE_SERVICES_DEFINED: { services: AvailableService[]; siteId?: string }
  /**
   * The theme's members lie directly on the action, not under a `theme` key.
   */
  THEME_RETURNED: Theme
  REGISTRATION_POSTING: object
  REGISTRATION_POSTED: object
  GET_APP_VERSION_SUCCESS: { appVersionInfo: AppVersionInfo }
  SET_MS_TEAMS_CONTEXT: MsTeamsContext
}

/** The actions of the Core slice. Each can also have the slice stored on the device. */
export type CoreAction = {
  /**
   * Looking up all keys of the mapped type yields a union, which lets a `switch` on `type` narrow
   * the payload.
   */
  [Type in keyof Payloads]: { type: Type; persistLocally?: PersistDescriptor } & Payloads[Type]
}[keyof Payloads]
