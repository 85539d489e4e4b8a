import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function AccountPasswordChangeSuccess() {
  const label = useCoreTranslation('AccountPasswordChangeSuccess')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      withNavBar={false}
      title={label('Your password has been changed', { textTransform: 'capitalize' })}
      actions={[
        {
          label: label('Go to home', { textTransform: 'capitalize' }),
          action: () => navigate(pagePaths.Home),
        },
      ]}
    />
  )
}
