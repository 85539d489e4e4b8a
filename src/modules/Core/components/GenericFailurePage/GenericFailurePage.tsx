/*
 * Fills the home notice with the texts and look of a failure. It takes no props, so the message is
 * the same whichever form failed.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { HomeNotice } from '../HomeNotice/HomeNotice'

/** Shown when a form could not be sent. */
export default function GenericFailurePage() {
  const label = useCoreTranslation('GenericFailurePage')
  return (
    <HomeNotice
      type={NoticeType.ERROR}
      hideAllWidgets
      title={label('Ref: Title')}
      content={label('Ref: Body')}
      buttonLabel={label('ok', { textTransform: 'capitalize' })}
    />
  )
}
