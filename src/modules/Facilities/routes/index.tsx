/*
 * Links the paths of the module to its two screens, both wrapped for lazy loading.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from '../config'

const FacilityDetails = lazyScreen(() => import('../components/FacilityDetails/FacilityDetails'))
const FacilitiesList = lazyScreen(() => import('../components/FacilitiesList/FacilitiesList'))

/**
 * The paths are those that `FacilityTile` builds its links from; `FacilityDetails` reads the ":id"
 * in the first one.
 */
export const routes = [
  { path: pagePaths.FacilityDetails, element: <FacilityDetails /> },
  { path: pagePaths.Module, element: <FacilitiesList /> },
]

export default function FacilitiesRoutes() {
  return <RouteSwitch routes={routes} />
}
