/*
 * Connects the module's path with its list screen. The screen sits behind a dynamic import, so its
 * code is loaded separately from the routes.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { SwitchSite } from '@/modules/Sites/frontDoor'
import { pagePaths } from './config'

const ListWrapper = lazyScreen(() => import('./components/ListWrapper/ListWrapper'), [SwitchSite])

export const routes = [{ path: pagePaths.Module, element: <ListWrapper /> }]

export default function ServiceRequestLightHelpdeskRoutes() {
  return <RouteSwitch routes={routes} />
}
