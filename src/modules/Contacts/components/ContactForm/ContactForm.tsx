import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { FeedbackForm } from '@/modules/Feedback/frontDoor'
import { pagePaths } from '../../config'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'

/** A message to a contact that has no e-mail address; its name is the first subject. */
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
