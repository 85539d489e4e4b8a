/*
 * Maps the module's two paths to their screens. Both screens come from dynamic imports, so their
 * code can be loaded apart from the routes themselves.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const ContentDetails = lazyScreen(() => import('./components/ContentDetails/ContentDetails'))
const ContentList = lazyScreen(() => import('./components/ContentList/ContentList'))

export const routes = [
  { path: pagePaths.ContentDetails, element: <ContentDetails /> },
  { path: pagePaths.Module, element: <ContentList /> },
]

export default function ContentRoutes() {
  return <RouteSwitch routes={routes} />
}
