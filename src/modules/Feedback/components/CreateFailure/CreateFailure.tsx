import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'

/** Leads back to the form, which has kept what was entered. */
export default function CreateFailure() {
  const label = useFeedbackTranslation('CreateFailure')
  const navigate = useNavigate()
  const title = label('sorry (standalone)', { textTransform: 'capitalize' })
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={title}
      tabTitle={title}
      content={label('Ref: Body')}
      actions={[
        { label: label('Go to home'), action: () => navigate(corePaths.Home) },
        {
          label: label('retry', { textTransform: 'capitalize' }),
          action: () => navigate(pagePaths.Create),
        },
      ]}
    />
  )
}
