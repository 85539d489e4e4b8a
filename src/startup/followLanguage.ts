import { i18n } from '@/languages/i18n'
import { keepLastLanguage } from '@/languages/lastLanguage'
import type { AppStore } from '@/store/types'
import { afterFirstScreen } from '@/telemetry/lateClient'

/** Has the service worker fetch the texts of every module, also of those that are first opened offline. */
async function keepForOffline(language: string) {
  if (!('serviceWorker' in navigator)) return
  await afterFirstScreen()
  const { active } = await navigator.serviceWorker.ready
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker has no other origin
  active?.postMessage({ language })
}

/** Shows every text, and says that the page is, in the language that the store names. */
export function followLanguage(store: AppStore) {
  let language = ''
  const follow = () => {
    const { currentLanguageCode } = store.getState().Shared.language
    if (currentLanguageCode === language) return
    language = currentLanguageCode
    document.documentElement.lang = language.slice(0, 2)
    void i18n.changeLanguage(language)
    keepLastLanguage(language)
    void keepForOffline(language)
  }
  follow()
  store.subscribe(follow)
}
