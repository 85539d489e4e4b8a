import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'

/** Where forms end whose sending failed. */
export default function GenericFailurePage() {
  const label = useCoreTranslation('GenericFailurePage')
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.ERROR}
      hideAllWidgets
      title={label('Ref: Title')}
      content={label('Ref: Body')}
      actions={[
        { label: label('ok', { textTransform: 'capitalize' }), action: () => navigate(pagePaths.Home) },
      ]}
    />
  )
}
