import { hasRefreshToken } from '@/api/isLoggedIn'
import { i18n } from '@/languages/i18n'
import { getLastLanguage } from '@/languages/lastLanguage'
import { HomePage, LoginPage } from '@/modules/Core/components/App/firstScreens'
import { moduleId } from '@/modules/Core/config'

/** Has the page that most visits begin with on its way, with its texts, while the user's data still is. */
export async function preloadFirstScreen() {
  const isSignedIn = hasRefreshToken()
  const language = getLastLanguage()
  if (language) void i18n.changeLanguage(language)
  // Who signed in elsewhere reads the account's language, which comes with the account.
  if (language || !isSignedIn) void i18n.loadNamespace(moduleId)
  // The screen itself tells of a failure when it is opened.
  await (isSignedIn ? HomePage : LoginPage).preload().catch(() => undefined)
}
