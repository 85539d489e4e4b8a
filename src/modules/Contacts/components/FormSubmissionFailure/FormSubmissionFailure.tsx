/*
 * Shows an error notice with a button to the home page and a retry that leads back to the message
 * form. One capitalised text is the title of both the notice and the tab; the message body alone
 * keeps its translated case.
 */
import { NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { HomeNotice } from '@/modules/Core/components/HomeNotice/HomeNotice'
import { pagePaths } from '../../config'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'

export default function FormSubmissionFailure() {
  const label = useContactsTranslation('FormSubmissionFailure')
  const say = (key: string) => label(key, { textTransform: 'capitalize' })
  const title = say('sorry (standalone)')
  return (
    <HomeNotice
      type={NoticeType.ERROR}
      title={title}
      tabTitle={title}
      content={label('Ref: Message body')}
      buttonLabel={say('to home (as in navigate to the homepage)')}
      next={{ label: say('retry'), path: pagePaths.ContactForm }}
    />
  )
}
