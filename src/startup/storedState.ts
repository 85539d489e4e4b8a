import { hasRefreshToken, isLoggedIn } from '@/api/isLoggedIn'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { resumeInputs } from '@/helpers/keptInput'
import { readGeographies } from '@/helpers/readGeographies'
import { coreCacheVersion, sharedCacheVersion } from '@/modules/Core/config'
import { hasLastUser, isLastUser } from '@/modules/Core/helpers/lastUser'
import { defaultState } from '@/modules/Core/state/defaultState'
import type { AvailableService, CoreState } from '@/modules/Core/types/coreState'
import { forgetPersistedEntries, type PersistedEntry, readPersistedEntry } from '@/store/persistedEntries'
import { sharedDefaultState, sharedReducer } from '@/store/sharedReducer'
import { isGuestHere, readSignInKind } from '@/services/signInKind'
import type { AppStore, SharedState, StoreState } from '@/store/types'

interface StoredEntries {
  Core?: PersistedEntry<CoreState>
  Shared?: PersistedEntry<SharedState>
}

/** Whether the stored user can be trusted: the access token is valid, or can't be refreshed at the moment. */
const isTokenTrusted = () =>
  Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL)) > Date.now() || isLoggedIn()

/** How the user signed in is not part of their account, so it is kept while an expired token is refreshed. */
const keepIdentity = ({ username, isGuest, isSSOUser }: CoreState['user']) => ({
  user: { ...defaultState.user, username, isGuest, isSSOUser },
})

/** The stored site and its services are shown until the new ones have loaded. */
const keepSite = ({ access, context, services }: CoreState) => ({ access, context, services })

type Slice = Record<string, unknown>

const isRecord = (value: unknown): value is Slice =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

function completeMember(value: unknown, fallback: unknown) {
  if (Array.isArray(fallback)) return Array.isArray(value) ? value : fallback
  // Null means that nothing is chosen, and is valid.
  return isRecord(fallback) && value === null ? null : (value ?? fallback)
}

function completeSlice(slice: unknown, fallback: unknown) {
  if (!isRecord(fallback)) return slice ?? fallback
  const members = Object.entries({ ...fallback, ...(slice as Slice | null) })
  return Object.fromEntries(members.map(([name, value]) => [name, completeMember(value, fallback[name])]))
}

/** Fills in members that the stored state lacks, because the screens rely on all of them. */
function completeState<State extends object>(stored: State, defaults: State): State {
  const slices = Object.entries({ ...defaults, ...stored })
  const completed = slices.map(([name, slice]) => [name, completeSlice(slice, (defaults as Slice)[name])])
  return Object.fromEntries(completed) as State
}

/** The device may have stored the countries as the server sent them, some without a name. */
function readSharedState(data: SharedState): SharedState {
  const state = completeState(data, sharedDefaultState)
  const { geographies } = state
  return { ...state, geographies: { ...geographies, list: readGeographies(geographies.list) } }
}

/** An account may name no language. A default would then replace the one of the device. */
const storedDefaults: CoreState = { ...defaultState, user: { ...defaultState.user, preferredLanguage: null } }

/** Completes the stored state. `isReturning` tells whether its user had got past the login and the choice of a site. */
function readCoreState(data: CoreState): CoreState {
  const state = completeState(data, storedDefaults)
  return { ...state, access: { ...state.access, isReturning: Boolean(state.user.contract) } }
}

/** The parts of the stored state that this visit may start from, in the stored user's language. */
export function acceptStoredState({ Core, Shared }: StoredEntries) {
  const accepted: Partial<Pick<StoreState, 'Core' | 'Shared'>> = {}
  if (Shared?.data && Shared.version === sharedCacheVersion) accepted.Shared = readSharedState(Shared.data)
  if (!Core?.data) return accepted
  const isOfThisVersion = Core.version === coreCacheVersion
  const state = readCoreState(Core.data)
  if (isOfThisVersion && isTokenTrusted()) {
    accepted.Core = state
    accepted.Shared = sharedReducer(accepted.Shared, { type: 'STORED_USER_TRUSTED', state, user: state.user })
  } else if (hasRefreshToken()) {
    const site = isOfThisVersion ? keepSite(state) : undefined
    accepted.Core = { ...defaultState, ...site, ...keepIdentity(state.user) }
  }
  return accepted
}

/** How the user signed in is stored separately, right at the login, when the state may not have been persisted yet. */
const withSignInKind = (state = defaultState): CoreState => ({
  ...state,
  user: { ...state.user, ...readSignInKind() },
})

/** Whether the stored state belongs to this user: that of the last one may not have been removed yet. */
function isOfThisUser({ userId, data }: PersistedEntry<CoreState>) {
  const isGuests = Boolean(data?.user?.isGuest)
  if (isGuests !== isGuestHere()) return false
  return isGuests || !userId || !hasLastUser() || isLastUser(userId)
}

export async function readStoredState() {
  const [storedCore, Shared] = await Promise.all([
    readPersistedEntry<CoreState>('Core'),
    readPersistedEntry<SharedState>('Shared'),
    resumeInputs(),
  ])
  const Core = storedCore && isOfThisUser(storedCore) ? storedCore : undefined
  const services: AvailableService[] = Core?.data?.services?.list ?? []
  const initialState = acceptStoredState({ Core, Shared })
  if (hasRefreshToken()) initialState.Core = withSignInKind(initialState.Core)
  return { initialState, services, Core }
}

/** Falls back to the stored user when the gateway has not answered. */
export function trustStoredUser({ dispatch, getState }: AppStore, stored: Pick<StoredEntries, 'Core'>) {
  if (getState().Core.user.contract) return
  const { Core } = isLoggedIn() ? acceptStoredState(stored) : {}
  if (Core) dispatch({ type: 'STORED_USER_TRUSTED', state: Core, user: Core.user })
}

export const forgetStoredState = () => forgetPersistedEntries(['Core', 'Shared'])
