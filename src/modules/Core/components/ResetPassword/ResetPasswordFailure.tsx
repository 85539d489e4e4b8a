/*
 * Reports a failed reset and offers two ways on. Trying again goes one step back in the history
 * rather than to a fixed path, as the form needs the id and the code from the link's address.
 */
import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function ResetPasswordFailure() {
  const label = useCoreTranslation('ResetPasswordFailure')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      withNavBar={false}
      hideAllWidgets
      title={label('Password reset fail')}
      note={label('Ref: Error')}
      actions={[
        { label: label('Reset your password'), action: () => navigate(-1) },
        { label: label('Go to login page'), action: () => navigate(pagePaths.Home) },
      ]}
    />
  )
}
