import { clear, createStore, del, keys, type UseStore } from 'idb-keyval'

/** A small store of its own in the browser's database; it outlives the page until it is flushed. */
export class DeviceStore {
  protected readonly store: UseStore

  constructor(name: string) {
    this.store = createStore(name, 'entries')
  }

  remove(key: string) {
    return del(key, this.store)
  }

  keys() {
    return keys<string>(this.store)
  }

  flush() {
    return clear(this.store)
  }
}
