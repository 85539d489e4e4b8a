/*
 * Builds the Redux store from three fixed slices, two endpoint caches and the slices injected
 * later. Each injection records its reducer in one shared map and rebuilds the root reducer from
 * that map, while state already present stays. The finished store also goes to `setStore`, through
 * which code outside components reaches it.
 */
import { combineReducers, configureStore, type Reducer } from '@reduxjs/toolkit'
import { api, tolvApi } from '@/api/tables'
import { coreReducer } from '@/modules/Core/state/coreReducer'
import { sitesReducer } from '@/modules/Sites/reducers/sitesReducer'
import { loadSliceReducer } from './moduleSlices'
import { persistenceMiddleware } from './persistence'
import { regionMiddleware } from './regionMiddleware'
import { sharedReducer } from './sharedReducer'
import { setStore } from './store'
import type { AppStore, StoreState } from './types'

/**
 * Injected reducers are spread before the caches, so none of them can take the place of `api` or
 * `tolvApi`.
 */
const buildReducer = (injectedReducers: Record<string, Reducer>) =>
  combineReducers({
    Core: coreReducer,
    Shared: sharedReducer,
    Sites: sitesReducer,
    ...injectedReducers,
    api: api.reducer,
    tolvApi: tolvApi.reducer,
  }) as unknown as Reducer<StoreState>

/** Creates the client's store from the persisted state of the last visit. */
export function createAppStore(initialState: Partial<Pick<StoreState, 'Core' | 'Shared'>> = {}): AppStore {
  const injectedReducers: AppStore['injectedReducers'] = {}
  const base = configureStore({
    reducer: buildReducer(injectedReducers),
    preloadedState: initialState as StoreState,
    // The last two call `next` first and then read the state, so they see what the action has
    // changed.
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

  /** Adds a module's slice. If it exists already, it keeps its state. */
  async function injectReducerFromModuleId(moduleId: string) {
    // The state is passed as a getter, so the contact id is read only after the module's file has
    // loaded.
    const reducer = await loadSliceReducer(moduleId, () => base.getState())
    if (reducer) injectReducer(moduleId, reducer)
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
