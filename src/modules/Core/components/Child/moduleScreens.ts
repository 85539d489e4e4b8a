import { lazyScreen } from '@/helpers/lazyScreen'
import { modulesConfig } from '@/modules/config/modulesConfig'
import { getModuleRoutes } from '@/modules/moduleFiles'
import { HomePage } from '../App/firstScreens'

/** The root screen of each module. */
export const moduleScreens: Partial<Record<string, ReturnType<typeof lazyScreen>>> = {
  Home: HomePage,
  Account: lazyScreen(() => import('../Account/AccountRoutes')),
  Legal: lazyScreen(() => import('../Legal/LegalRoutes')),
}
for (const moduleId of Object.keys(modulesConfig)) {
  const load = getModuleRoutes(moduleId)
  if (load) moduleScreens[moduleId] = lazyScreen(load)
}
// The menu is the ordering module's own read-only side.
moduleScreens.Menu = moduleScreens.Order
