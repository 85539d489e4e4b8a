import { Navigate } from 'react-router'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { pagePaths } from '../../config'
import { useHasSession } from '../../hooks/useHasSession'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'
import { useWorkplaceLogin } from './useWorkplaceLogin'

/** Where workplace portals send users who are signed in there. */
export default function WorkplaceLogin() {
  const { hasFailed, retry } = useWorkplaceLogin()
  const hasSession = useHasSession()
  if (!hasFailed) return <LoadingPage />
  return hasSession ? <SessionUnavailable onRetry={retry} /> : <Navigate to={pagePaths.Home} replace />
}
