import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

export default function TroubleLoggingInFormSuccessPage() {
  const label = useCoreTranslation('TroubleLoggingInFormSuccessPage')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      withNavBar={false}
      hideAllWidgets
      tabTitle={label('Ref: Title')}
      title={label('Ref: Title')}
      content={label('Ref: Body')}
      actions={[{ label: label('Ref: ok'), action: () => navigate(pagePaths.Home) }]}
    />
  )
}
