import { i18n } from '@/languages/i18n'
import { keepLastLanguage } from '@/languages/lastLanguage'
import type { AppStore } from '@/store/types'
import { afterFirstScreen } from '@/telemetry/lateClient'

/** Makes the service worker cache the texts of all modules, so that they can be opened offline. */
async function cacheTexts(language: string) {
  if (!('serviceWorker' in navigator)) return
  await afterFirstScreen()
  const { active } = await navigator.serviceWorker.ready
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker has no other origin
  active?.postMessage({ language })
}

/** Applies the store's language, now and after every change, to the texts and the page's `lang`. */
export function followLanguage(store: AppStore) {
  let language = ''
  const follow = () => {
    const { currentLanguageCode } = store.getState().Shared.language
    if (currentLanguageCode === language) return
    language = currentLanguageCode
    document.documentElement.lang = language.slice(0, 2)
    void i18n.changeLanguage(language)
    keepLastLanguage(language)
    void cacheTexts(language)
  }
  follow()
  store.subscribe(follow)
}
