import { delMany, get } from 'idb-keyval'
import { persistedStore, readInTime } from '@/services/deviceDatabase'
import { logError } from '@/telemetry/logError'
import { finishPersisting } from './persistWorker'

/** A persisted slice of the store; its key is the module's id. */
export interface PersistedEntry<Data = unknown> {
  version: string
  /** The lower-cased name of the user who owns the data; null if it belongs to no user. */
  userId: string | null
  data: Data
}

/** Messages to the persistence worker: another user has signed in, the user has signed out, or an entry to store. */
export type PersistWorkerMessage =
  | { type: 'LOGGED_IN'; info: { userId: string } }
  | { type: 'LOGOUT' }
  | { info: { key: string; val: unknown } }

/** Returns undefined for an entry that can't be read. */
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
