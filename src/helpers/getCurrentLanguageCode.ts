import { getStoreState } from './getStoreState'

/** The language of the texts on screen, e.g. "en-US"; nothing before the store exists. */
export const getCurrentLanguageCode = () => getStoreState()?.Shared.language.currentLanguageCode
