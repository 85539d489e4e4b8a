import { clear, createStore, del, promisifyRequest, type UseStore } from 'idb-keyval'
import { inOneStep, inSteps } from './deviceDatabase'
import { isGuestHere } from './signInKind'

/** The errors of a lost database connection: the first before a transaction begins, the other during one. */
const isConnectionLost = (error: unknown) =>
  error instanceof DOMException && ['InvalidStateError', 'UnknownError'].includes(error.name)

/** Browsers, above all on phones, may close a database by themselves, and not all of them fire an event. */
function openStore(name: string): UseStore {
  const open = () => createStore(name, 'entries')
  let store = open()
  return async (mode, work) => {
    const current = store
    try {
      return await current(mode, work)
    } catch (error) {
      if (!isConnectionLost(error)) throw error
      if (store === current) store = open()
      return store(mode, work)
    }
  }
}

/** Guests have a database of their own, so that the last user finds their unsent work when they are back. */
function openForUser(name: string): UseStore {
  const users = openStore(name)
  let guests: UseStore | undefined
  return (mode, work) => (isGuestHere() ? (guests ??= openStore(`guest_${name}`)) : users)(mode, work)
}

/** A key-value store in IndexedDB, which persists until it is flushed. */
export class DeviceStore {
  protected readonly store: UseStore
  private readonly database: UseStore
  private emptied = 0

  constructor(name: string) {
    this.database = openForUser(name)
    this.store = inOneStep(this.database)
  }

  remove(key: string) {
    return del(key, this.store)
  }

  flush() {
    this.emptied += 1
    return clear(this.store)
  }

  /** Returns a function that tells whether the store has not been emptied since this call. */
  watch() {
    const { emptied } = this
    return () => this.emptied === emptied
  }

  /** Writes at once all that `work` asks for, even if the user leaves the page meanwhile. */
  write(work: (records: IDBObjectStore) => void) {
    return this.store('readwrite', records => {
      work(records)
      return promisifyRequest(records.transaction)
    })
  }

  /** Like `write`, for work that first reads and then writes: all of it is stored, or nothing. */
  transact(work: (records: IDBObjectStore) => void) {
    return inSteps(this.database, work)
  }

  /** Replaces a record with the result of `change`, atomically; an undefined result removes it. */
  protected changeRecord<Stored>(
    key: string,
    change: (record: Stored | undefined) => Stored | undefined,
    write = writeRecord,
  ) {
    return this.transact(records => {
      const request = records.get(key) as IDBRequest<Stored | undefined>
      request.addEventListener('success', () => write(records, key, change(request.result)))
    })
  }
}

function writeRecord(records: IDBObjectStore, key: string, record: unknown) {
  if (record === undefined) records.delete(key)
  else records.put(record, key)
}
