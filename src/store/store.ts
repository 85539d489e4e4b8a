import type { AppStore } from './types'

/** The client's store, for code outside of components. It is set at the start, before it is used. */
export let store: AppStore

export function setStore(next: AppStore) {
  store = next
}
