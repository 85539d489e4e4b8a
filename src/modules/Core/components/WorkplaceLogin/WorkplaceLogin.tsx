/*
 * Shows how far the login through a workplace link has come. `useWorkplaceLogin` does the work and
 * navigates away on success; this page covers the waiting, a failure with a retry, and the
 * question whether a new user may replace the one who is signed in.
 */
import { useNavigate } from 'react-router'
import { LoginIllustration } from '@/assets/illustrations/LoginIllustration'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { NotLoadedPage } from '../NotLoadedPage/NotLoadedPage'
import { useWorkplaceLogin } from './useWorkplaceLogin'

/** Workplace portals send their signed-in users here. */
export default function WorkplaceLogin() {
  const label = useCoreTranslation('LoginPage')
  const navigate = useNavigate()
  const { newUser, agree, hasFailed, retry } = useWorkplaceLogin()
  const goHome = () => navigate(pagePaths.Home, { replace: true })
  // Must come before the check of `newUser`, which is also unset after a failure and would leave
  // the loading page up.
  if (hasFailed)
    return <NotLoadedPage onRetry={retry} exit={{ label: label('Go to home'), action: goHome }} />
  if (!newUser) return <LoadingPage />
  return (
    <NoticePage
      pageTitle={label('Ref: Login')}
      title={newUser}
      img={<LoginIllustration />}
      withNavBar={false}
      hideAllWidgets
      actions={[
        { label: label('Ref: Login'), action: agree },
        { label: label('cancel', { textTransform: 'capitalize' }), action: goHome },
      ]}
    />
  )
}
