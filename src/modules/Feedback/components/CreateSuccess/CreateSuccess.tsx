import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'

export default function CreateSuccess() {
  const label = useFeedbackTranslation('CreateSuccess')
  const navigate = useNavigate()
  const title = label('thank you', { textTransform: 'capitalize' })
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      title={title}
      tabTitle={title}
      content={label('Ref: Body')}
      actions={[
        { label: label('Go to home'), action: () => navigate(corePaths.Home) },
        { label: label('New feedback'), action: () => navigate(pagePaths.Create) },
      ]}
    />
  )
}
