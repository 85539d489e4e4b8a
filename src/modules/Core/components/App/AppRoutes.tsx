/*
 * Turns the route table into what `RouteSwitch` shows, wrapping the element of each guarded route
 * in `PrivateRoute`.
 */
import { useMemo } from 'react'
import { RouteSwitch } from '@/helpers/routing/RouteSwitch'
import { PrivateRoute } from '../PrivateRoute/PrivateRoute'
import { getRoutes } from './routes'

export function AppRoutes({ errors }: { errors: string[] }) {
  // `isGuarded` is taken out of the row here, and the rows are rebuilt only when `errors` changes.
  const routes = useMemo(
    () =>
      getRoutes(errors).map(({ isGuarded, ...route }) =>
        isGuarded ? { ...route, element: <PrivateRoute>{route.element}</PrivateRoute> } : route,
      ),
    [errors],
  )
  return <RouteSwitch routes={routes} />
}
