import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function ResetPasswordSuccess() {
  const label = useCoreTranslation('ResetPasswordSuccess')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      withNavBar={false}
      hideAllWidgets
      title={label('Ref: Password changed')}
      actions={[{ label: label('Go to login page'), action: () => navigate(pagePaths.Home) }]}
    />
  )
}
