import { store } from '@/store/store'
import type { AppStore } from '@/store/types'

/** The store's state for code outside of components; undefined before the store exists. */
export const getStoreState = () => (store as AppStore | undefined)?.getState()
