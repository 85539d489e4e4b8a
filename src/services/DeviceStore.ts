import { clear, createStore, del, keys, type UseStore } from 'idb-keyval'

/** A small store of its own in the browser's database; it outlives the page until it is flushed. */
export class DeviceStore {
  protected readonly store: UseStore
  private emptied = 0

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
    this.emptied += 1
    return clear(this.store)
  }

  /** Remembers this moment; the returned function tells whether the store has not been emptied since. */
  watch() {
    const { emptied } = this
    return () => this.emptied === emptied
  }
}
