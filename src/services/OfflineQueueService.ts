import { delMany, get, promisifyRequest, setMany } from 'idb-keyval'
import { DeviceStore } from './DeviceStore'

/** A write made offline, as its caller described it. */
export interface OfflineQueueEntry {
  url: string
  method: string
  data?: unknown
  /** Data for showing the entry on the device. It is not sent. */
  context?: unknown
}

const FILE_CONTENT = /^data:[^,]*;base64,/

const dropFileContent = (_name: string, value: unknown) =>
  typeof value === 'string' && FILE_CONTENT.test(value) ? '' : value

const toOutline = (entry: OfflineQueueEntry) =>
  JSON.parse(JSON.stringify(entry, dropFileContent)) as OfflineQueueEntry

/**
 * Each entry is stored under its key, and its outline under an array with that key. IndexedDB sorts arrays last, so
 * that a range finds all outlines.
 */
const outlineKey = (key: string) => [key]
const allOutlines = () => IDBKeyRange.lowerBound([])

function writeWithOutline(records: IDBObjectStore, key: string, entry: unknown) {
  if (entry === undefined) {
    records.delete(key)
    records.delete(outlineKey(key))
  } else {
    records.put(entry, key)
    records.put(toOutline(entry as OfflineQueueEntry), outlineKey(key))
  }
}

/**
 * The queue of writes made offline. Their photos can fill 100 MB, so a list of the entries can be read without them.
 */
export class OfflineQueueService extends DeviceStore {
  private static instance?: OfflineQueueService

  static getInstance() {
    OfflineQueueService.instance ??= new OfflineQueueService('offline_queue')
    return OfflineQueueService.instance
  }

  /** Every entry, without the contents of its files. */
  async getAll() {
    const [keys, outlines] = await this.store('readonly', records =>
      Promise.all([
        promisifyRequest(records.getAllKeys(allOutlines())),
        promisifyRequest(records.getAll(allOutlines()) as IDBRequest<OfflineQueueEntry[]>),
      ]),
    )
    return outlines.map((v, index) => ({ k: (keys[index] as [string])[0], v }))
  }

  getValue(key: string) {
    return get<OfflineQueueEntry>(key, this.store)
  }

  setValue(key: string, entry: OfflineQueueEntry) {
    return setMany(
      [
        [key, entry],
        [outlineKey(key), toOutline(entry)],
      ],
      this.store,
    )
  }

  /** Replaces an entry with the result of `change`, atomically; an undefined result removes it. */
  changeValue(key: string, change: (entry: OfflineQueueEntry | undefined) => OfflineQueueEntry | undefined) {
    return this.changeRecord(key, change, writeWithOutline)
  }

  override remove(key: string) {
    return delMany([key, outlineKey(key)], this.store)
  }
}
