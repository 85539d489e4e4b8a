import { hasRefreshToken } from '@/api/isLoggedIn'
import { history } from '@/helpers/history'
import { i18n } from '@/languages/i18n'
import { getLastLanguage } from '@/languages/lastLanguage'
import { HomePage, LoginPage } from '@/modules/Core/components/App/firstScreens'
import { moduleScreens } from '@/modules/Core/components/Child/moduleScreens'
import { moduleId } from '@/modules/Core/config'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { findModule } from '@/modules/config/findModule'

/** Most visits begin at the home page or the login, others with a page of one of the site's modules. */
async function findFirstScreen(services: Promise<AvailableService[]>) {
  if (!hasRefreshToken()) return LoginPage
  const [, serviceRoot = ''] = history.location.pathname.split('/')
  if (findModule(serviceRoot, []) === 'noService') return HomePage
  const choice = findModule(serviceRoot, await services)
  return typeof choice === 'string' ? HomePage : moduleScreens[choice.moduleId]
}

/** Preloads the first page with its texts, while the user's data is still loading. */
export async function preloadFirstScreen(services: Promise<AvailableService[]>) {
  const language = getLastLanguage()
  if (language) void i18n.changeLanguage(language)
  // After a sign-in outside the client, the language is only known once the account has loaded.
  if (language || !hasRefreshToken()) void i18n.loadNamespace(moduleId)
  // If this fails, the page shows an error when it opens.
  await findFirstScreen(services)
    .then(screen => screen?.preload())
    .catch(() => undefined)
}
