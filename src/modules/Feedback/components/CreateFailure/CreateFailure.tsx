/*
 * Shows an error notice for feedback that was not sent, with a way home and a retry. Retry leads
 * back to the Create page, where the form reads its kept input again.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { HomeNotice } from '@/modules/Core/components/HomeNotice/HomeNotice'
import { pagePaths } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'

export default function CreateFailure() {
  const label = useFeedbackTranslation('CreateFailure')
  // Used for both the heading and the browser tab.
  const title = label('sorry (standalone)', { textTransform: 'capitalize' })
  return (
    <HomeNotice
      type={NoticeType.ERROR}
      title={title}
      tabTitle={title}
      content={label('Ref: Body')}
      buttonLabel={label('Go to home')}
      next={{ label: label('retry', { textTransform: 'capitalize' }), path: pagePaths.Create }}
    />
  )
}
