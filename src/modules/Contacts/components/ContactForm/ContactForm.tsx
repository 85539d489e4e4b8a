import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { FeedbackForm } from '@/modules/Feedback/frontDoor'
import { pagePaths } from '../../config'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'

/** The message form for contacts without an e-mail address. The contact's name is the default subject. */
export default function ContactForm() {
  const label = useContactsTranslation('ContactForm')
  const subject = useQueryParams().get('subject') ?? undefined
  return (
    <FeedbackForm
      pageTitle={label('Ref: Page title')}
      category={label('Ref: Category field value')}
      subject={subject}
      successPath={pagePaths.FormSubmissionSuccess}
      failurePath={pagePaths.FormSubmissionFailure}
    />
  )
}
