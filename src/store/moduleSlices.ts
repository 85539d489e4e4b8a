import type { Reducer } from '@reduxjs/toolkit'
import { md5 } from '@/helpers/md5'
import type { SurvivingData } from '@/modules/config/modulesConfig'
import { getModuleConfig, loadModuleReducer } from '@/modules/moduleFiles'
import { logError } from '@/telemetry/logError'
import { readPersistedEntry, type PersistedEntry } from './persistedEntries'
import { persistDataWorkerAct } from './persistWorker'
import type { StoreState } from './types'

// How a module keeps a slice of the store of its own. Today none does but `Sites`, whose slice is there from the start:
// answers of the server are in the endpoint tables, what users enter is in `useKeptInput`. So a new module leaves all of
// this out, its `cacheVersion` too. One with a slice has
// - a `reducer.ts`, which exports the `reducer` and, if it has one, its `defaultState`;
// - a `cacheVersion` in its `config.ts`: raising it discards what older builds have kept on the device;
// - actions of `makeModuleActionCreator`: those with `persistLocally` keep the slice on the device;
// - if need be, a `logoutSurvivingDataStructure` in its `config.ts`: the members that outlive a logout.

/** Where the device keeps what a module holds for one user, without naming the user. */
export const getUserKey = (moduleId: string, contactId = '') => md5(`${moduleId}|${contactId}`)

const reportMissingSlice = (error: unknown) => logError('A slice of the store did not load', error)

/**
 * The reducer of a module's slice, which begins with what the device has kept. The start waits for it, so a module whose
 * file doesn't come goes without.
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

/** The members of a slice that the structure names; what is absent or empty is left out. */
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
