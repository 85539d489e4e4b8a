import { delMany, get } from 'idb-keyval'
import { persistedStore, readInTime } from '@/services/deviceDatabase'
import { logError } from '@/telemetry/logError'
import { finishPersisting } from './persistWorker'

/** A persisted slice of the store; its key is the module's id. */
export interface PersistedEntry<Data = unknown> {
  version: string
  /** The lower-cased name of the user whose data it is; null when it is nobody's. */
  userId: string | null
  data: Data
}

/** What the persistence worker is told: another user is here, nobody is, or what to keep. */
export type PersistWorkerMessage =
  | { type: 'LOGGED_IN'; info: { userId: string } }
  | { type: 'LOGOUT' }
  | { info: { key: string; val: unknown } }

/** An entry that can't be read counts as absent. */
export async function readPersistedEntry<Data>(key: string) {
  try {
    const entry = await readInTime(
      finishPersisting().then(() => get<PersistedEntry<Data>>(key, persistedStore)),
    )
    return typeof entry === 'object' ? entry : undefined
  } catch (error) {
    logError(`The stored entry ${key} can't be read`, error)
    return undefined
  }
}

export async function forgetPersistedEntries(keys: string[]) {
  try {
    await delMany(keys, persistedStore)
  } catch (error) {
    logError('The stored entries can’t be removed', error)
  }
}
