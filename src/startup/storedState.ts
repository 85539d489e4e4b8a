import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { coreCacheVersion, sharedCacheVersion } from '@/modules/Core/config'
import { defaultState } from '@/modules/Core/state/defaultState'
import type { AvailableService, CoreState } from '@/modules/Core/types/coreState'
import { type PersistedEntry, readPersistedEntry } from '@/store/persistedEntries'
import { sharedReducer } from '@/store/sharedReducer'
import type { SharedState, StoreState } from '@/store/types'

interface StoredEntries {
  Core?: PersistedEntry<CoreState>
  Shared?: PersistedEntry<SharedState>
}

/** Offline nobody can renew a token, so there one that has ended still vouches for the stored user. */
function isTokenTrusted() {
  const validUntil = Number(localStorage.getItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL))
  return validUntil > Date.now() || (Boolean(validUntil) && !navigator.onLine)
}

/** The account doesn't tell how its user signed in, so this outlives the token: it may only have to be renewed. */
const keepIdentity = ({ username, isGuest, isSSOUser }: CoreState['user']): CoreState => ({
  ...defaultState,
  user: { ...defaultState.user, username, isGuest, isSSOUser },
})

/** The part of what the last visit left that this one may start from; the user's language comes with the user. */
export function acceptStoredState({ Core, Shared }: StoredEntries) {
  const accepted: Partial<Pick<StoreState, 'Core' | 'Shared'>> = {}
  if (Shared?.data && Shared.version === sharedCacheVersion) accepted.Shared = Shared.data
  if (Core?.data && Core.version === coreCacheVersion && isTokenTrusted()) {
    accepted.Core = Core.data
    accepted.Shared = sharedReducer(accepted.Shared, { type: 'USER_CONTEXT_RETURNED', user: Core.data.user })
  } else if (Core?.data && localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)) {
    accepted.Core = keepIdentity(Core.data.user)
  }
  return accepted
}

export async function readStoredState() {
  const [Core, Shared] = await Promise.all([
    readPersistedEntry<CoreState>('Core'),
    readPersistedEntry<SharedState>('Shared'),
  ])
  const services: AvailableService[] = Core?.data?.services?.list ?? []
  return { initialState: acceptStoredState({ Core, Shared }), services }
}
