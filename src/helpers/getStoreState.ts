import { store } from '@/store/store'
import type { AppStore } from '@/store/types'

/** The store's state for code outside the screens; nothing before the start-up has built it. */
export const getStoreState = () => (store as AppStore | undefined)?.getState()
