/*
 * Turns the first segment of the path into a screen. `Child` waits for the site's services unless
 * the route is a core one, then `ModulePage` looks up the module and renders its screen. Where
 * there is none, it redirects to the other menu path, the home page or the error page.
 */
import { useEffect } from 'react'
import { Navigate, useLocation } from 'react-router'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { coreRoutes } from '@/modules/config/modulesConfig'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useSiteServices } from '../../hooks/useSiteServices'
import { findModule } from '@/modules/config/findModule'
import { findOtherMenuSide } from './findOtherMenuSide'
import { moduleScreens } from './moduleScreens'
import { ServicesGate } from './ServicesGate'

/**
 * Hands its text over in the navigation state, where the generic error page reads `errorBody`.
 */
function ServiceNotFound() {
  const location = useLocation()
  const label = useCoreTranslation('Child')
  useEffect(() => localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL), [])
  const state = { from: location, errorBody: label('Ref: Route Not Found') }
  return <Navigate to={pagePaths.GenericErrorPage} replace state={state} />
}

function ModulePage({ serviceRoot }: { serviceRoot: string }) {
  const location = useLocation()
  const { services } = useSiteServices()
  // "home" needs no lookup: its screen is a fixed entry of `moduleScreens`.
  const choice = serviceRoot === 'home' ? { moduleId: 'Home' } : findModule(serviceRoot, services)
  if (choice === 'noService') return <Navigate to="/home" replace state={{ from: location }} />
  // Cannot bounce between the two menu paths, as the other one is only returned if the site has
  // it.
  const otherSide = choice === 'notOnSite' ? findOtherMenuSide(location.pathname, services) : undefined
  if (otherSide) return <Navigate to={otherSide} replace />
  // A module without routes has no entry here and ends like one that the site lacks.
  const Screen = choice === 'notOnSite' ? undefined : moduleScreens[choice.moduleId]
  if (Screen) return <Screen />
  // Someone who has just switched site goes home instead of getting an error for a module that the
  // new site lacks.
  const { hasSwitchedSite } = (location.state ?? {}) as { hasSwitchedSite?: boolean }
  return hasSwitchedSite ? <Navigate to="/home" replace /> : <ServiceNotFound />
}

/** Shows the module that serves the path's first segment on the user's site. */
export function Child() {
  // "/order/12" splits into "", "order" and "12", hence the skipped first item.
  const [, serviceRoot = ''] = useLocation().pathname.split('/')
  const page = <ModulePage serviceRoot={serviceRoot} />
  return coreRoutes.includes(serviceRoot) ? page : <ServicesGate>{page}</ServicesGate>
}
