import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { api, tolvApi } from '@/api/tables'
import { coreReducer } from '@/modules/Core/state/coreReducer'
import { getModuleConfig, loadModuleReducer } from '@/modules/moduleFiles'
import { sitesReducer } from '@/modules/Sites/reducers/sitesReducer'
import { logError } from '@/telemetry/logError'
import { readPersistedEntry } from './persistedEntries'
import { persistenceMiddleware } from './persistence'
import { regionMiddleware } from './regionMiddleware'
import { sharedReducer } from './sharedReducer'
import { setStore } from './store'
import type { AppStore, StoreState } from './types'
import { getUserKey } from './userKey'

const buildReducer = (injectedReducers: Record<string, Reducer>) =>
  combineReducers({
    Core: coreReducer,
    Shared: sharedReducer,
    Sites: sitesReducer,
    ...injectedReducers,
    api: api.reducer,
    tolvApi: tolvApi.reducer,
  }) as unknown as Reducer<StoreState>

const withStartValue =
  (reducer: Reducer, startValue: object): Reducer =>
  (state = startValue, action) =>
    reducer(state, action)

const reportMissingSlice = (error: unknown) => logError('A slice of the store did not load', error)

/** Builds the client's store around what the last visit left on the device. */
export function createAppStore(initialState: Partial<Pick<StoreState, 'Core' | 'Shared'>> = {}): AppStore {
  const injectedReducers: AppStore['injectedReducers'] = {}
  const base = configureStore({
    reducer: buildReducer(injectedReducers),
    preloadedState: initialState as StoreState,
    middleware: getDefaultMiddleware =>
      getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }).concat(
        api.middleware,
        tolvApi.middleware,
        regionMiddleware,
        persistenceMiddleware,
      ),
  })

  function injectReducer(key: string, reducer: Reducer) {
    injectedReducers[key] = reducer
    base.replaceReducer(buildReducer(injectedReducers))
  }

  /**
   * Adds a module's slice; one that exists keeps its state, a new one starts from what the device has kept. The start
   * waits for it, so a module whose file doesn't come goes without.
   */
  async function injectReducerFromModuleId(moduleId: string) {
    const version = getModuleConfig(moduleId)?.cacheVersion
    const slice = version && (await loadModuleReducer(moduleId).catch(reportMissingSlice))
    if (!slice) return
    const state = base.getState()
    const userKey = getUserKey(moduleId, state.Core.user.contactId)
    const entries = await Promise.all([moduleId, userKey].map(key => readPersistedEntry<object>(key)))
    const kept = entries.map(entry => (entry?.version === version ? entry.data : {}))
    const startValue = Object.assign({}, slice.defaultState, ...kept) as object
    injectReducer(moduleId, withStartValue(slice.reducer, startValue))
  }

  const store: AppStore = Object.assign(base, {
    injectedReducers,
    injectReducer,
    injectReducerFromModuleId,
    ejectReducer: (key: string) => {
      delete injectedReducers[key]
    },
  })
  setStore(store)
  return store
}
