import type { Middleware } from '@reduxjs/toolkit'
import { isLoggedIn } from '@/api/isLoggedIn'
import { getTokenOwner } from '@/modules/Core/helpers/tokensHelpers'
import type { PersistDescriptor } from '@/modules/Core/types/coreState'
import { keepSurvivingData } from './moduleSlices'
import type { PersistedEntry } from './persistedEntries'
import { persistDataWorkerAct } from './persistWorker'
import type { StoreState } from './types'

interface PersistableAction {
  type: string
  moduleId?: string
  persistLocally?: PersistDescriptor
}

type Slices = StoreState & Record<string, object | undefined>

/** If only a token is stored, it contains the user's name. */
const getUserId = (state: Slices) => state.Core.user.username.toLowerCase() || getTokenOwner() || ''

/** All guests have the same name, so for a guest everything is removed. */
const removeOtherUsersData = (state: Slices) =>
  persistDataWorkerAct(
    state.Core.user.isGuest ? { type: 'LOGOUT' } : { type: 'LOGGED_IN', info: { userId: getUserId(state) } },
  )

function keepSlice(state: Slices, { moduleId, cacheVersion, userSpecific = true }: PersistDescriptor) {
  const userId = getUserId(state)
  if (userSpecific && !(isLoggedIn() && userId)) return
  const isUsersOwn = userSpecific || moduleId === 'Core'
  const val: PersistedEntry = {
    version: cacheVersion,
    userId: (isUsersOwn && userId) || null,
    data: { ...state[moduleId], locks: {} },
  }
  persistDataWorkerAct({ info: { key: moduleId, val } })
}

/** Persists slices for the next start, after actions with `persistLocally`, and removes the data of other users. */
export const persistenceMiddleware: Middleware<object, StoreState> = store => next => action => {
  const result = next(action)
  const { type, moduleId, persistLocally } = action as PersistableAction
  const state = store.getState() as Slices
  if (type === 'LOGGED_IN') removeOtherUsersData(state)
  else if (type === 'LOGOUT') persistDataWorkerAct({ type })
  else {
    if (persistLocally) keepSlice(state, persistLocally)
    if (moduleId) keepSurvivingData(moduleId, state[moduleId], state.Core.user.contactId)
  }
  return result
}
