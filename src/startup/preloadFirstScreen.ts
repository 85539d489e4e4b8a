import { hasRefreshToken } from '@/api/isLoggedIn'
import { history } from '@/helpers/history'
import { i18n } from '@/languages/i18n'
import { getLastLanguage } from '@/languages/lastLanguage'
import { HomePage, LoginPage } from '@/modules/Core/components/App/firstScreens'
import { moduleScreens } from '@/modules/Core/components/Child/moduleScreens'
import { moduleId } from '@/modules/Core/config'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { findModule } from '@/modules/config/findModule'

/** Most visits begin at home or with signing in, others with the page of a module that the user's site has. */
async function findFirstScreen(services: Promise<AvailableService[]>) {
  if (!hasRefreshToken()) return LoginPage
  const [, serviceRoot = ''] = history.location.pathname.split('/')
  if (findModule(serviceRoot, []) === 'noService') return HomePage
  const choice = findModule(serviceRoot, await services)
  return typeof choice === 'string' ? HomePage : moduleScreens[choice.moduleId]
}

/** Has the page that the visit begins with on its way, with its texts, while the user's data still is. */
export async function preloadFirstScreen(services: Promise<AvailableService[]>) {
  const language = getLastLanguage()
  if (language) void i18n.changeLanguage(language)
  // Who signed in elsewhere reads the account's language, which comes with the account.
  if (language || !hasRefreshToken()) void i18n.loadNamespace(moduleId)
  // The screen itself tells of a failure when it is opened.
  await findFirstScreen(services)
    .then(screen => screen?.preload())
    .catch(() => undefined)
}
