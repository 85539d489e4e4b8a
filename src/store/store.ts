import type { AppStore } from './types'

/** The client's one store, for code outside the screens; the start-up sets it before anything reads it. */
export let store: AppStore

export function setStore(next: AppStore) {
  store = next
}
