/*
 * Gives the root page's path and the child pages' path an exact route each, both with the same
 * element.
 */
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { Detail } from './components/Detail/Detail'
import { pagePaths } from './config'

export const routes = pagePaths.Details.map(path => ({ path, isExact: true, element: <Detail /> }))

export default function ContentPageRoutes() {
  return <RouteSwitch routes={routes} />
}
