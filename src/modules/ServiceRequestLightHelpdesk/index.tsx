import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const ListWrapper = lazyScreen(() => import('./components/ListWrapper/ListWrapper'))

const routes = [{ path: pagePaths.Module, element: <ListWrapper /> }]

export default function ServiceRequestLightHelpdeskRoutes() {
  return <RouteSwitch routes={routes} />
}
