/*
 * Computes the next Core state from the current one and an action, copying what changes and
 * leaving the old state untouched. Small helpers replace one branch of the state, and larger
 * transitions have functions of their own. A load of the user's data takes the `getUserContext`
 * lock with `USER_CONTEXT_FETCHING`. `USER_CONTEXT_RETURNED` stores the data but leaves that lock
 * set until `USER_CONTEXT_FETCHED`, whereas `USER_CONTEXT_FAILED` releases it itself.
 */
import type { CoreAction } from '../types/coreActions'
import type { AvailableService, CoreLock, CoreState } from '../types/coreState'
import { defaultState } from './defaultState'

/**
 * The other locks are copied, so that requests running side by side don't release each other's.
 */
const lock = (state: CoreState, name: CoreLock, isSet: boolean): CoreState => ({
  ...state,
  locks: { ...state.locks, [name]: isSet },
})

const withUser = (state: CoreState, fields: Partial<CoreState['user']>): CoreState => ({
  ...state,
  user: { ...state.user, ...fields },
})

const withContext = (state: CoreState, fields: Partial<CoreState['context']>): CoreState => ({
  ...state,
  context: { ...state.context, ...fields },
})

/** The members with a truthy value. */
const nonEmpty = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => Boolean(value))) as Partial<Fields>

/**
 * Names the stored members one by one, so anything else the server sends for a service stays out
 * of the state. Missing or null `setupOptions` become an empty list.
 */
const toStoredService = ({ id, name, navigation, setupOptions, contentPageId }: AvailableService) => ({
  id,
  name,
  navigation,
  contentPageId,
  setupOptions: (setupOptions ?? [])
    .filter(option => option.code)
    // An option with the value null is off, one without a value is on.
    .map(option => ({ ...option, code: option.code?.trim(), value: option.value?.trim() ?? option.value })),
})

/**
 * Rebuilds the context from its defaults, so a context field not named here is reset. The username
 * is put after the spread of the answer, as the name used for signing in must win over the
 * server's. With a stored site a and an answer for b, `previousSite` is a and `siteHasChanged` is
 * true; a second answer for b makes it false. If the old site was null or absent, any site in the
 * answer counts as a change.
 */
function userContextReturned(
  state: CoreState,
  { user, context, access }: Extract<CoreAction, { type: 'USER_CONTEXT_RETURNED' }>,
): CoreState {
  const { site: previousSite, theme } = state.context
  return {
    ...state,
    userContextStatus: 'loaded',
    access: { ...state.access, ...access },
    user: { ...state.user, ...user, username: state.user.username },
    context: {
      ...defaultState.context,
      // Kept unless the user has another theme: the next start needs it, and most reloads don't fetch it.
      theme: theme && theme.id === user.theme?.id ? theme : null,
      site: context.site,
      currentGeoCode: context.currentGeoCode ?? state.context.currentGeoCode,
      previousSite: { ...previousSite },
      siteHasChanged: context.site?.id !== previousSite?.id,
    },
  }
}

/** If a site switch has failed after the old site was cleared, the user has to choose a site. */
function userContextFailed(state: CoreState): CoreState {
  // Strictly null, as `CLEAR_SITE_CONTEXT` leaves it. In the default state the site is undefined,
  // which doesn't count as lost.
  const hasLostSite = state.context.site === null
  return {
    ...lock(state, 'getUserContext', false),
    userContextStatus: 'failed',
    access: hasLostSite ? { ...state.access, shouldSelectSiteContext: true } : state.access,
  }
}

export function coreReducer(state = defaultState, action: CoreAction): CoreState {
  switch (action.type) {
    case 'RESET_STATE':
      // Starts from the defaults, so user, services and locks are dropped together; the country
      // alone is carried over.
      return withContext(defaultState, { currentGeoCode: state.context.currentGeoCode })
    case 'LOGGED_IN':
      // The country comes from the action, so a login without one clears it. The username falls
      // back to the one already in the state.
      return {
        ...defaultState,
        context: { ...defaultState.context, currentGeoCode: action.currentGeoCode },
        user: {
          ...defaultState.user,
          isGuest: action.isGuest,
          isSSOUser: action.isSSOUser,
          username: action.username ?? state.user.username,
        },
      }
    case 'SET_DATA_TRACKING':
      return withUser(state, { useDataTracking: action.dataTracking })
    case 'USERNAME_SET':
      return withUser(state, { username: action.username })
    case 'GEOGRAPHY_SET':
      return withContext(state, { currentGeoCode: action.geoCode })
    case 'CLEAR_SITE_CONTEXT':
      return withContext(state, { site: null })
    case 'CLEAR_SITE_ID_BEFORE_CHANGE':
      return withContext(state, { previousSite: null })
    case 'THEME_RETURNED':
      return withContext(state, { theme: { id: action.id, name: action.name, settings: action.settings } })
    case 'USER_CONTEXT_RETURNED':
      return userContextReturned(state, action)
    case 'USER_CONTEXT_FAILED':
      return userContextFailed(state)
    case 'STORED_USER_TRUSTED':
      // The stored state replaces the whole slice except for the locks, which belong to requests
      // of the running session.
      return { ...action.state, locks: state.locks, userContextStatus: 'failed' }
    case 'USER_CONTEXT_UPDATE_ACCEPTED': {
      const { mobile, preferredLanguageId, preferredLocation } = action
      // Values left out or empty must not overwrite stored ones: with `mobile` undefined, the user
      // keeps the present number.
      const accepted = nonEmpty({ mobile, preferredLanguageId, preferredLocation })
      return withUser(lock(state, 'updateUserContext', false), accepted)
    }
    case 'AVAILABLE_SERVICES_DEFINED':
      return {
        ...state,
        services: {
          ...state.services,
          list: action.services.map(toStoredService),
          siteId: action.siteId,
        },
      }
    case 'CLEAR_ERRORS':
      return { ...state, errors: {} }
    case 'GET_APP_VERSION_SUCCESS':
      return { ...state, appVersionInfo: action.appVersionInfo }
    case 'SET_MS_TEAMS_CONTEXT': {
      const { TeamsContext, shouldRetryInit } = action
      return { ...state, msTeamsContext: { TeamsContext, shouldRetryInit } }
    }
    case 'TOKEN_REFRESH_START':
      return lock(state, 'tokenRefresh', true)
    case 'TOKEN_REFRESH_END':
      return lock(state, 'tokenRefresh', false)
    case 'USER_CONTEXT_FETCHING':
      return lock(state, 'getUserContext', true)
    case 'USER_CONTEXT_FETCHED':
      return lock(state, 'getUserContext', false)
    case 'AVAILABLE_SERVICES_FETCHING':
      return lock(state, 'getAvailableServices', true)
    case 'AVAILABLE_SERVICES_FETCHED':
      // Both service cases spread `state.services`, so `isMissing` and the list can be set in
      // either order without losing one another.
      return {
        ...lock(state, 'getAvailableServices', false),
        services: { ...state.services, isMissing: action.isMissing },
      }
    case 'USER_CONTEXT_UPDATING':
      return lock(state, 'updateUserContext', true)
    case 'USER_CONTEXT_UPDATE_FINISHED':
      return lock(state, 'updateUserContext', false)
    case 'REGISTRATION_POSTING':
      return { ...state, locks: { register: true } }
    case 'REGISTRATION_POSTED':
      return { ...state, locks: { register: false } }
    // Returning the same object tells subscribers that nothing has changed.
    default:
      return state
  }
}
