import { entries, get, set } from 'idb-keyval'
import { DeviceStore } from './DeviceStore'

/** A write made offline, as its caller described it. */
export interface OfflineQueueEntry {
  url: string
  method: string
  data?: unknown
}

/** The writes that wait for a connection. */
export class OfflineQueueService extends DeviceStore {
  private static instance?: OfflineQueueService

  static getInstance() {
    OfflineQueueService.instance ??= new OfflineQueueService('offline_queue')
    return OfflineQueueService.instance
  }

  async getAll() {
    const all = await entries<string, OfflineQueueEntry>(this.store)
    return all.map(([k, v]) => ({ k, v }))
  }

  getValue(key: string) {
    return get<OfflineQueueEntry>(key, this.store)
  }

  setValue(key: string, entry: OfflineQueueEntry) {
    return set(key, entry, this.store)
  }
}
