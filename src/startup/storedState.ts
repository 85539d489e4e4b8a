import { hasRefreshToken, isLoggedIn } from '@/api/isLoggedIn'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { resumeInputs } from '@/helpers/keptInput'
import { coreCacheVersion, sharedCacheVersion } from '@/modules/Core/config'
import { hasLastUser, isLastUser } from '@/modules/Core/helpers/lastUser'
import { readSignInKind } from '@/modules/Core/helpers/signInKind'
import { defaultState } from '@/modules/Core/state/defaultState'
import type { AvailableService, CoreState } from '@/modules/Core/types/coreState'
import { forgetPersistedEntries, type PersistedEntry, readPersistedEntry } from '@/store/persistedEntries'
import { sharedDefaultState, sharedReducer } from '@/store/sharedReducer'
import type { AppStore, SharedState, StoreState } from '@/store/types'

interface StoredEntries {
  Core?: PersistedEntry<CoreState>
  Shared?: PersistedEntry<SharedState>
}

/** Where nobody can renew a token, one that has ended still vouches for the stored user. */
const isTokenTrusted = () =>
  Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL)) > Date.now() || isLoggedIn()

/** The account doesn't tell how its user signed in, so this outlives the token: it may only have to be renewed. */
const keepIdentity = ({ username, isGuest, isSSOUser }: CoreState['user']) => ({
  user: { ...defaultState.user, username, isGuest, isSSOUser },
})

/** The services of the user's site serve until the new ones are here. */
const keepSite = ({ access, context, services }: CoreState) => ({ access, context, services })

type Slice = Record<string, unknown>

const isRecord = (value: unknown): value is Slice =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

function completeMember(value: unknown, fallback: unknown) {
  if (Array.isArray(fallback)) return Array.isArray(value) ? value : fallback
  // Nothing chosen is an answer, too.
  return isRecord(fallback) && value === null ? null : (value ?? fallback)
}

function completeSlice(slice: unknown, fallback: unknown) {
  if (!isRecord(fallback)) return slice ?? fallback
  const members = Object.entries({ ...fallback, ...(slice as Slice | null) })
  return Object.fromEntries(members.map(([name, value]) => [name, completeMember(value, fallback[name])]))
}

/** The screens count on every member, and what lies on a device may lack some. */
function completeState<State extends object>(stored: State, defaults: State): State {
  const slices = Object.entries({ ...defaults, ...stored })
  const completed = slices.map(([name, slice]) => [name, completeSlice(slice, (defaults as Slice)[name])])
  return Object.fromEntries(completed) as State
}

/** A stored state of this version, and whether its user has got further than signing in. */
function readCoreState(data: CoreState): CoreState {
  const state = completeState(data, defaultState)
  return { ...state, access: { ...state.access, isReturning: Boolean(state.user.contract) } }
}

/** The part of what the last visit left that this one may start from; the user's language comes with the user. */
export function acceptStoredState({ Core, Shared }: StoredEntries) {
  const accepted: Partial<Pick<StoreState, 'Core' | 'Shared'>> = {}
  if (Shared?.data && Shared.version === sharedCacheVersion)
    accepted.Shared = completeState(Shared.data, sharedDefaultState)
  if (!Core?.data) return accepted
  const isOfThisVersion = Core.version === coreCacheVersion
  const state = readCoreState(Core.data)
  if (isOfThisVersion && isTokenTrusted()) {
    accepted.Core = state
    accepted.Shared = sharedReducer(accepted.Shared, { type: 'USER_CONTEXT_RETURNED', user: state.user })
  } else if (hasRefreshToken()) {
    const site = isOfThisVersion ? keepSite(state) : undefined
    accepted.Core = { ...defaultState, ...site, ...keepIdentity(state.user) }
  }
  return accepted
}

/** How they signed in is known as soon as they have, when nothing else of the user may be. */
const withSignInKind = (state = defaultState): CoreState => ({
  ...state,
  user: { ...state.user, ...readSignInKind() },
})

/** What the user before has left may not be cleared away yet. */
function isOfThisUser({ userId, data }: PersistedEntry<CoreState>) {
  const isNamed = userId && hasLastUser()
  return !isNamed || isLastUser({ username: userId, isGuest: data?.user?.isGuest })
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

/** Goes on with what the last visit knew of its user, where nothing newer has come. */
export function trustStoredUser({ dispatch, getState }: AppStore, stored: Pick<StoredEntries, 'Core'>) {
  if (getState().Core.user.contract) return
  const { Core } = isLoggedIn() ? acceptStoredState(stored) : {}
  if (Core) dispatch({ type: 'STORED_USER_TRUSTED', state: Core, user: Core.user })
}

export const forgetStoredState = () => forgetPersistedEntries(['Core', 'Shared'])
