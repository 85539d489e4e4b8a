/*
 * Describes the state, the actions and the store's own interface, on which the reducers,
 * middleware and hooks rely. Each slice contributes its own action union, and `SliceAction` joins
 * them, so a reducer can narrow by `type`. This module and `sharedReducer` import from each other,
 * but only types go this way, so no cycle exists at runtime.
 */
import type { EnhancedStore, PayloadAction, Reducer, ThunkDispatch } from '@reduxjs/toolkit'
import type { api } from '@/api/tables'
import type { CoreAction } from '@/modules/Core/types/coreActions'
import type { CoreState } from '@/modules/Core/types/coreState'
import type { SitesAction } from '@/modules/Sites/reducers/sitesReducer'
import type { SitesState } from '@/modules/Sites/types/sitesState'
import type { SharedAction } from './sharedReducer'

export interface Geography {
  name: string
  code: string
  regionCode?: string
}

export interface SharedState {
  geographies: { list: Geography[]; defaultGeoCode: string }
  language: { currentLanguageCode: string; isUserSelected: boolean }
  /**
   * Persisting replaces the locks with an empty object, so none outlasts the page that set it.
   */
  locks: { getGeographies?: boolean }
}

/** The actions of all slices. */
export type SliceAction = CoreAction | SharedAction | SitesAction

type EndpointCache = ReturnType<(typeof api)['reducer']>

export interface StoreState {
  Core: CoreState
  Shared: SharedState
  Sites: SitesState
  api: EndpointCache
  tolvApi: EndpointCache
}

/** Only the actions of the endpoint caches have a `payload`. */
export type AppDispatch = ThunkDispatch<StoreState, undefined, SliceAction | PayloadAction<unknown>>
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => StoreState) => Result

/**
 * `dispatch` is omitted and declared anew, so that it accepts thunks and checks plain actions
 * against the known ones.
 */
export interface AppStore extends Omit<EnhancedStore<StoreState>, 'dispatch'> {
  dispatch: AppDispatch
  injectedReducers: Record<string, Reducer>
  injectReducer: (key: string, reducer: Reducer) => void
  injectReducerFromModuleId: (moduleId: string) => Promise<void>
  ejectReducer: (key: string) => void
}
