/*
 * Tells the user that an action of a stay has succeeded, and offers the way home. useStayActions
 * leads here with the action's type in the navigation state, and only a check-out gets a body
 * text.
 */
import { useLocation, useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useSetupOption } from '@/helpers/hooks/useSetupOptions'
import { openUrl } from '@/helpers/misc/urls'
import { SERVICE } from '@/modules/config/services'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { useAccomodationTranslation } from '../../hooks/useAccomodationTranslation'

/** Confirms an action of a stay; without one in the navigation state it was the check-out. */
export default function StaysSuccess() {
  const label = useAccomodationTranslation('StaysSuccess')
  const navigate = useNavigate()
  // The state is null when the page is opened without it, hence the empty object and the default.
  const { action = 'CheckOut' } = (useLocation().state ?? {}) as { action?: string }
  const { value: surveyUrl } = useSetupOption('stayFeedbackSurveyUrl', SERVICE.STAY)
  const goHome = { label: label('Ref: Go to home'), action: () => navigate(corePaths.Home) }
  // Without a survey URL this is falsy, and the home button stands alone.
  const giveFeedback = surveyUrl && {
    label: label('Ref: Provide a feedback'),
    action: () => openUrl(surveyUrl),
  }
  return (
    <NoticePage
      id="stays-success"
      type={NoticeType.SUCCESS}
      title={label('Ref: Title')}
      tabTitle={label('Ref: Title')}
      content={action === 'CheckOut' && label('Ref: Body')}
      actions={giveFeedback ? [goHome, giveFeedback] : [goHome]}
    />
  )
}
