import { FALLBACK_LANGUAGE, fetchAllCatalogues } from '@/languages/loadCatalogue'
import type { AppStore } from '@/store/types'
import { afterFirstScreen } from '@/telemetry/lateClient'

/** Passes the user's language by the service worker, which has English already, for modules opened offline later. */
export async function keepTextsForOffline(store: AppStore) {
  let keptLanguage = FALLBACK_LANGUAGE
  const keep = () => {
    const { currentLanguageCode } = store.getState().Shared.language
    if (currentLanguageCode === keptLanguage) return
    keptLanguage = currentLanguageCode
    void fetchAllCatalogues(currentLanguageCode)
  }
  await afterFirstScreen()
  keep()
  store.subscribe(keep)
}
