/*
 * Routes the exact path of the module to its one screen, whose code is loaded lazily.
 */
import { lazyScreen } from '@/helpers/lazyScreen'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from './config'

const QrCode = lazyScreen(() => import('./components/QrCode/QrCode'))

export const routes = [{ path: pagePaths.Module, isExact: true, element: <QrCode /> }]

export default function MyBusRoutes() {
  return <RouteSwitch routes={routes} />
}
