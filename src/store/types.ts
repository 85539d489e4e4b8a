import type { EnhancedStore, Reducer, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import type { api } from '@/api/tables'
import type { CoreState } from '@/modules/Core/types/coreState'
import type { SitesState } from '@/modules/Sites/types/sitesState'

export interface Geography {
  name: string
  code: string
  regionCode?: string
}

export interface SharedState {
  geographies: { list: Geography[]; defaultGeoCode: string }
  language: { currentLanguageCode: string; isUserSelected: boolean }
  locks: { getGeographies?: boolean }
}

type EndpointCache = ReturnType<(typeof api)['reducer']>

export interface StoreState {
  Core: CoreState
  Shared: SharedState
  Sites: SitesState
  api: EndpointCache
  tolvApi: EndpointCache
}

export type AppDispatch = ThunkDispatch<StoreState, undefined, UnknownAction>
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => StoreState) => Result

export interface AppStore extends Omit<EnhancedStore<StoreState>, 'dispatch'> {
  dispatch: AppDispatch
  injectedReducers: Record<string, Reducer>
  injectReducer: (key: string, reducer: Reducer) => void
  injectReducerFromModuleId: (moduleId: string) => Promise<void>
  ejectReducer: (key: string) => void
}
