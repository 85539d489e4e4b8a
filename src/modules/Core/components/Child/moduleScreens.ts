/*
 * Builds the table in which `ModulePage` finds a module's screen. A few entries are fixed, the
 * others come from the module configuration on import; the code of a screen is loaded lazily.
 */
import { history } from '@/helpers/history'
import { lazyScreen } from '@/helpers/lazyScreen'
import { preloadPage } from '@/helpers/routing/RouteSwitch'
import { modulesConfig } from '@/modules/config/modulesConfig'
import { getModuleRoutes, withTexts } from '@/modules/moduleFiles'
import { HomePage } from '../App/firstScreens'

/** The root screen of each module. */
export const moduleScreens: Partial<Record<string, ReturnType<typeof lazyScreen>>> = {
  Home: HomePage,
  Account: lazyScreen(() => import('../Account/AccountRoutes')),
  Legal: lazyScreen(() => import('../Legal/LegalRoutes')),
}
// Must run before the `Menu` entry below copies that of `Order`.
for (const moduleId of Object.keys(modulesConfig)) {
  const load = getModuleRoutes(moduleId)
  if (!load) continue
  const loadWithOpenPage = async () => {
    const file = await load()
    // The path is read when the module loads, not on import, so the page that is open at that
    // moment gets preloaded.
    await preloadPage(file.routes ?? [], history.location.pathname)
    return file
  }
  moduleScreens[moduleId] = lazyScreen(() => withTexts(moduleId, loadWithOpenPage))
}
// The read-only menus are part of the Order module.
moduleScreens.Menu = moduleScreens.Order
