import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { i18n } from '@/languages/i18n'
import { moduleId } from '@/modules/Core/config'

/** Has the page that most visits begin with on its way, with its texts, while the user's data still is. */
export function preloadFirstScreen() {
  const isSignedIn = localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)
  const screen = isSignedIn
    ? import('@/modules/Core/components/HomePage/HomePage')
    : import('@/modules/Core/components/LoginPage/LoginPage')
  // The screen itself tells of a failure when it is opened.
  screen.catch(() => undefined)
  void i18n.loadNamespace(moduleId)
}
