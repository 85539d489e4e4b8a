import { useNavigate } from 'react-router'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { useWorkplaceLogin } from './useWorkplaceLogin'

/** Where workplace portals send users who are signed in there. */
export default function WorkplaceLogin() {
  const label = useCoreTranslation('WorkplaceLogin')
  const navigate = useNavigate()
  const { hasFailed, retry } = useWorkplaceLogin()
  if (!hasFailed) return <LoadingPage />
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={label('Something went wrong, data not loaded')}
      withNavBar={false}
      hideAllWidgets
      actions={[
        { label: label('retry', { textTransform: 'capitalize' }), action: retry },
        { label: label('Go to home'), action: () => navigate(pagePaths.Home, { replace: true }) },
      ]}
    />
  )
}
