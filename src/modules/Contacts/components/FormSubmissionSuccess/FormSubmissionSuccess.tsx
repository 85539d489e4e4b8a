/*
 * Shows a success notice whose title also names the tab, with a button to the home page. Unlike
 * the failure notice it offers no next step, and only the button's label is capitalised.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { HomeNotice } from '@/modules/Core/components/HomeNotice/HomeNotice'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'

export default function FormSubmissionSuccess() {
  const label = useContactsTranslation('FormSubmissionSuccess')
  const title = label('thank you')
  return (
    <HomeNotice
      type={NoticeType.SUCCESS}
      title={title}
      tabTitle={title}
      content={label('Ref: submitted success')}
      buttonLabel={label('to home (as in navigate to the homepage)', { textTransform: 'capitalize' })}
    />
  )
}
