import type { Reducer } from '@reduxjs/toolkit'
import { md5 } from '@/helpers/md5'
import type { SurvivingData } from '@/modules/config/modulesConfig'
import { getModuleConfig, loadModuleReducer } from '@/modules/moduleFiles'
import { logError } from '@/telemetry/logError'
import { readPersistedEntry, type PersistedEntry } from './persistedEntries'
import { persistDataWorkerAct } from './persistWorker'
import type { StoreState } from './types'

// How a module adds a slice to the store. At present only `Sites` has one, which exists from the start: server data is
// in the endpoint tables, and input in `useKeptInput`. So new modules need none of this, nor a `cacheVersion`. A module
// with a slice has
// - a `reducer.ts`, which exports the `reducer` and, if it has one, its `defaultState`;
// - a `cacheVersion` in its `config.ts`: increasing it discards what older builds have persisted;
// - actions, which `SliceAction` in `types.ts` lists; `makeModuleActionCreator` makes their creators, and those with
//   `persistLocally` persist the slice;
// - optionally, a `logoutSurvivingDataStructure` in its `config.ts`: the members that are kept after a logout.

/** The key of a module's data for one user. It is hashed, so that it doesn't reveal the user. */
export const getUserKey = (moduleId: string, contactId = '') => md5(`${moduleId}|${contactId}`)

const reportMissingSlice = (error: unknown) => logError('A slice of the store did not load', error)

/**
 * Loads the reducer of a module's slice, with the persisted data as its initial state. The client's start waits for it,
 * so if the file fails to load, the client starts without the slice.
 */
export async function loadSliceReducer(moduleId: string, getState: () => StoreState) {
  const version = getModuleConfig(moduleId)?.cacheVersion
  const slice = version && (await loadModuleReducer(moduleId).catch(reportMissingSlice))
  if (!slice) return undefined
  const userKey = getUserKey(moduleId, getState().Core.user.contactId)
  const entries = await Promise.all([moduleId, userKey].map(key => readPersistedEntry<object>(key)))
  const kept = entries.map(entry => (entry?.version === version ? entry.data : {}))
  const startValue = Object.assign({}, slice.defaultState, ...kept) as object
  const reducer: Reducer = (state = startValue, action) => slice.reducer(state, action)
  return reducer
}

/** The members of a slice that the structure contains, without empty ones. */
function pickSurvivingData(slice: object = {}, structure: SurvivingData): Record<string, unknown> {
  const members = Object.entries(slice).flatMap(([name, value]: [string, unknown]) => {
    const wanted = Object.hasOwn(structure, name) && structure[name]
    if (!wanted || !value) return []
    return [[name, wanted === true ? value : pickSurvivingData(value, wanted)]]
  })
  return Object.fromEntries(members) as Record<string, unknown>
}

export function keepSurvivingData(moduleId: string, slice?: object, contactId?: string) {
  const { logoutSurvivingDataStructure: structure, cacheVersion = '' } = getModuleConfig(moduleId) ?? {}
  if (!structure) return
  const val: PersistedEntry = {
    version: cacheVersion,
    userId: null,
    data: pickSurvivingData(slice, structure),
  }
  persistDataWorkerAct({ info: { key: getUserKey(moduleId, contactId), val } })
}
