import { getStoreState } from './getStoreState'

/** The current language, such as "en-US"; undefined before the store exists. */
export const getCurrentLanguageCode = () => getStoreState()?.Shared.language.currentLanguageCode
