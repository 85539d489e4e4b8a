/*
 * Maps the module's two paths to their pages. The list is imported directly, while the details
 * page is loaded through a dynamic import. The list's path is a prefix of the details path, and
 * both are marked exact.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { SitesList } from './components/SitesList/SitesList'
import { pagePaths } from './config'

const SiteDetails = lazyScreen(() => import('./components/SiteDetails/SiteDetails'))

export const routes = [
  { path: pagePaths.Module, isExact: true, element: <SitesList /> },
  { path: pagePaths.SiteDetails, isExact: true, element: <SiteDetails /> },
]

export default function SitesRoutes() {
  return <RouteSwitch routes={routes} />
}
