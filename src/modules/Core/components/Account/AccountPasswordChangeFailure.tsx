/*
 * Tells the user that the password was not changed, and leads back to the form or to the home
 * page. The form comes here for failures other than a wrong old password, which it shows at the
 * field itself.
 */
import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function AccountPasswordChangeFailure() {
  const label = useCoreTranslation('AccountPasswordChangeFailure')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      withNavBar={false}
      title={label('Something went wrong', { textTransform: 'capitalize' })}
      content={label('Ref: Error message', { textTransform: 'capitalize' })}
      actions={[
        { label: label('Change password'), action: () => navigate(pagePaths.AccountPasswordChange) },
        { label: label('Go to home'), action: () => navigate(pagePaths.Home) },
      ]}
    />
  )
}
