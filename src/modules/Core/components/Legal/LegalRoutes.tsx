/*
 * Connects the path `pagePaths.LegalDoc` to `LegalDocPage`, its one route.
 */
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { pagePaths } from '../../config'
import LegalDocPage from './LegalDocPage'

const routes = [{ path: pagePaths.LegalDoc, element: <LegalDocPage /> }]

export default function LegalRoutes() {
  return <RouteSwitch routes={routes} />
}
