import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'
import { useWorkplaceLogin } from './useWorkplaceLogin'

/** Where workplace portals send users who are signed in there. */
export default function WorkplaceLogin() {
  const { hasFailed, retry } = useWorkplaceLogin()
  return hasFailed ? <SessionUnavailable onRetry={retry} /> : <LoadingPage />
}
