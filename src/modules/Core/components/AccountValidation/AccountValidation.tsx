/*
 * Shows one notice page for two occasions and picks the text by the query parameter
 * `redirectedFrom`. Visitors who aren't signed in go home, and the notice waits until the user
 * context has loaded, since the welcome contains the name.
 */
import { Navigate, useNavigate } from 'react-router'
import { WelcomeIllustration } from '@/assets/illustrations/WelcomeIllustration'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useUserContextState } from '../../hooks/useUserContextState'

/** The values of the query parameter "redirectedFrom": the pages that redirect here. */
export const REDIRECTED_FROM = { LOGIN: 'LoginPage', PASSWORD_CHANGE: 'PasswordChange' } as const

/** Welcomes a new user by name, or confirms a new password. */
export default function AccountValidation() {
  const label = useCoreTranslation('AccountValidation')
  const navigate = useNavigate()
  const { isLoggedIn, user } = useLoginStatus()
  const isUserLoading = useUserContextState() === 'loading'
  // Missing parts are dropped before joining, so a user with only a first name gets no trailing
  // space.
  const name = [user.firstName, user.lastName].filter(Boolean).join(' ')
  // Only "LoginPage" selects the welcome. Any other value, or none, shows the message about the
  // changed password.
  const isNewUser = useQueryParams().get('redirectedFrom') === REDIRECTED_FROM.LOGIN
  if (!isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  if (isUserLoading) return <LoadingPage />
  const welcome = `${label('Welcome')} ${name}! ${label('Ref: Welcome message')}`
  return (
    <NoticePage
      withNavBar={false}
      img={<WelcomeIllustration width={340} height={340} />}
      title={isNewUser ? welcome : label('Ref: Password changed message')}
      actions={[
        {
          label: label('Continue', { textTransform: 'capitalize' }),
          // Replaces the notice in the history, so that going back from the home page doesn't show
          // it again.
          action: () => navigate(pagePaths.Home, { replace: true }),
        },
      ]}
    />
  )
}
