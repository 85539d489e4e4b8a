import { useEffect } from 'react'
import { Navigate, useLocation } from 'react-router'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { coreRoutes } from '@/modules/config/modulesConfig'
import { useAppDispatch } from '@/store/hooks'
import { getUserContext } from '../../actions/userContext'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useSiteServices } from '../../hooks/useSiteServices'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'
import { findModule } from '@/modules/config/findModule'
import { findOtherMenuSide } from './findOtherMenuSide'
import { moduleScreens } from './moduleScreens'

function ServiceNotFound() {
  const location = useLocation()
  const label = useCoreTranslation('Child')
  useEffect(() => localStorage.removeItem(LOCAL_STORAGE_KEYS.RETURN_URL), [])
  const state = { from: location, errorBody: label('Ref: Route Not Found') }
  return <Navigate to={pagePaths.GenericErrorPage} replace state={state} />
}

/** Shows the module that serves the path's first segment on the user's site. */
export function Child() {
  const location = useLocation()
  const dispatch = useAppDispatch()
  const { services, isLoading, isMissing } = useSiteServices()
  const [, serviceRoot = ''] = location.pathname.split('/')

  const waitsForServices = !coreRoutes.includes(serviceRoot) && services.length === 0
  if (waitsForServices && isLoading) return <LoadingPage />
  if (waitsForServices && isMissing)
    return <SessionUnavailable onRetry={() => void dispatch(getUserContext({ isRetry: true }))} />

  const choice = serviceRoot === 'home' ? { moduleId: 'Home' } : findModule(serviceRoot, services)
  if (choice === 'noService') return <Navigate to="/home" replace state={{ from: location }} />
  const otherSide = choice === 'notOnSite' ? findOtherMenuSide(location.pathname, services) : undefined
  if (otherSide) return <Navigate to={otherSide} replace />
  const Screen = choice === 'notOnSite' ? undefined : moduleScreens[choice.moduleId]
  if (!Screen) return <ServiceNotFound />
  return <Screen />
}
