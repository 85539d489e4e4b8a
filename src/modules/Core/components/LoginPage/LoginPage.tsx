/*
 * Decides what a visitor to the login sees: a redirect if already logged in, a loading page, the
 * sign-in form, or a notice with a retry. The form needs the list of countries, so it waits for
 * that list.
 */
import { Navigate } from 'react-router'
import { DataNotLoaded } from '@/components/molecules/DataNotLoaded/DataNotLoaded'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { getAppDisplayName } from '@/helpers/misc/brand'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useGeographies } from '../../hooks/useGeographies'
import { SignIn } from './SignIn'
import { useReturnAfterLogin } from './useReturnAfterLogin'

export default function LoginPage() {
  const label = useCoreTranslation('LoginPage')
  const { isLoggedIn } = useLoginStatus()
  const { geographies, isLoading, refetch } = useGeographies()
  // `target` and `targetState` serve the redirect; the rest is handed to `SignIn` as it is.
  const { target, targetState, ...arrival } = useReturnAfterLogin()
  const title = label('Ref: Page title', { replace: { 'app name': getAppDisplayName() } })

  // This also completes a successful login, because `useLogin` does not navigate itself. It comes
  // first so that the redirect need not wait for the countries.
  if (isLoggedIn) return <Navigate to={target} replace state={targetState} />
  if (isLoading) return <LoadingPage />
  // An empty list after loading is treated like a failed request.
  if (geographies.length > 0) return <SignIn title={title} geographies={geographies} {...arrival} />
  return (
    <SimplePage title={title} hasBackLink={false} withNavBar={false} hideAllWidgets>
      <DataNotLoaded onRetry={refetch} />
    </SimplePage>
  )
}
