/*
 * Shows a signed-in user one of two messages, chosen by the query parameter "redirectedFrom", and
 * leads on to the home page. The login state is checked first, then the presence of the name, and
 * only then is a message built.
 */
import { Navigate, useNavigate } from 'react-router'
import { WelcomeIllustration } from '@/assets/illustrations/WelcomeIllustration'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** The pages that send users here, as the query parameter "redirectedFrom" names them. */
export const REDIRECTED_FROM = { LOGIN: 'LoginPage', PASSWORD_CHANGE: 'PasswordChange' } as const

/** Welcomes a new user by name, or confirms a new password. */
export default function ValidationPage() {
  const label = useCoreTranslation('AccountValidation')
  const navigate = useNavigate()
  const { isLoggedIn, user } = useLoginStatus()
  const { firstName, lastName } = user
  // Just "LoginPage" gives the welcome. Any other value, or no parameter, gives the password
  // message.
  const isNewUser = useQueryParams().get('redirectedFrom') === REDIRECTED_FROM.LOGIN
  if (!isLoggedIn) return <Navigate to={pagePaths.Home} replace />
  // Without this wait, the welcome could contain "undefined" in place of a name.
  if (!firstName || !lastName) return <LoadingPage />
  const welcome = `${label('Welcome')} ${firstName} ${lastName}! ${label('Ref: Welcome message')}`
  return (
    <NoticePage
      withNavBar={false}
      img={<WelcomeIllustration width={340} height={340} />}
      title={isNewUser ? welcome : label('Ref: Password changed message')}
      actions={[
        {
          label: label('Continue', { textTransform: 'capitalize' }),
          // Replaces the history entry, so that going back from the home page doesn't show this
          // message again.
          action: () => navigate(pagePaths.Home, { replace: true }),
        },
      ]}
    />
  )
}
