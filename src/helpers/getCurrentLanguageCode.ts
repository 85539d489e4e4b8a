import { store } from '@/store/store'
import type { AppStore } from '@/store/types'

/** The language of the texts on screen, e.g. "en-US"; nothing before the store exists. */
export const getCurrentLanguageCode = () =>
  (store as AppStore | undefined)?.getState().Shared.language.currentLanguageCode
