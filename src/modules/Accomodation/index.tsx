/*
 * Maps the module's paths to its screens, which are imported lazily.
 */
import { useKeptList } from '@/components/templates/ListPage/useKeptList'
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const StaysSuccess = lazyScreen(() => import('./components/StaysSuccess/StaysSuccess'))
const StayDetails = lazyScreen(() => import('./components/StayDetails/StayDetails'), [], [StaysSuccess])
const StaysList = lazyScreen(() => import('./components/StaysList/StaysList'))

export const routes = [
  { path: pagePaths.Success, element: <StaysSuccess /> },
  { path: pagePaths.StayDetails, element: <StayDetails /> },
]

export default function AccomodationRoutes() {
  // The hook is called here, above the switch, so what it keeps doesn't depend on StaysList being
  // mounted while the user looks at a stay.
  const list = <StaysList {...useKeptList()} />
  return <RouteSwitch routes={[...routes, { path: pagePaths.Module, element: list }]} />
}
