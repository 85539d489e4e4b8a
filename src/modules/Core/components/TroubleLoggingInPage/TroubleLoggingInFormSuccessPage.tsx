/*
 * Confirms that the trouble report was sent. TroubleLoggingInPage navigates here after a
 * successful sending, and to the generic failure page otherwise. One text serves as both title and
 * tab title.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { HomeNotice } from '../HomeNotice/HomeNotice'

export default function TroubleLoggingInFormSuccessPage() {
  const label = useCoreTranslation('TroubleLoggingInFormSuccessPage')
  return (
    <HomeNotice
      type={NoticeType.SUCCESS}
      withNavBar={false}
      hideAllWidgets
      tabTitle={label('Ref: Title')}
      title={label('Ref: Title')}
      content={label('Ref: Body')}
      buttonLabel={label('Ref: ok')}
    />
  )
}
