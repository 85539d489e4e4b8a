/*
 * Maps the module's path to the `TimeTable` screen, which a dynamic import loads separately from
 * the routes.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const TimeTable = lazyScreen(() => import('./components/TimeTable/TimeTable'))

export const routes = [{ path: pagePaths.Module, isExact: true, element: <TimeTable /> }]

export default function JourneyPlannerRoutes() {
  return <RouteSwitch routes={routes} />
}
