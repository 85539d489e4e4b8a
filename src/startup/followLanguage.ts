import { i18n } from '@/languages/i18n'
import { FALLBACK_LANGUAGE, fetchAllCatalogues } from '@/languages/loadCatalogue'
import type { AppStore } from '@/store/types'
import { afterFirstScreen } from '@/telemetry/lateClient'

/** The service worker has English from the start, and any other language once it has passed by. */
async function keepForOffline(language: string) {
  await afterFirstScreen()
  await fetchAllCatalogues(language)
}

/** Shows every text in the language that the store names, also in modules that are first opened offline. */
export function followLanguage(store: AppStore) {
  let language = FALLBACK_LANGUAGE
  const follow = () => {
    const { currentLanguageCode } = store.getState().Shared.language
    if (currentLanguageCode === language) return
    language = currentLanguageCode
    void i18n.changeLanguage(language)
    void keepForOffline(language)
  }
  follow()
  store.subscribe(follow)
}
