/*
 * Thanks the user for a survey that has been sent and offers two ways on: back to the survey list
 * or to the home page.
 */
import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useSurveyTranslation } from '../../hooks/useSurveyTranslation'

export default function Success() {
  const label = useSurveyTranslation('Success')
  // Called only from the button actions, so rendering this page never navigates by itself.
  const navigate = useNavigate()
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      title={label('thank you', { textTransform: 'capitalize' })}
      tabTitle={label('Ref: Tabtitle')}
      content={label('Ref: Body')}
      actions={[
        { label: label('Take another survey'), action: () => navigate(pagePaths.Module) },
        {
          label: label('Go to home', { textTransform: 'capitalize' }),
          action: () => navigate(corePaths.Home),
        },
      ]}
    />
  )
}
