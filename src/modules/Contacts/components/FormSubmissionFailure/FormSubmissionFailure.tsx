import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { pagePaths } from '../../config'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'

/** Says that a message was not sent, and leads back to it. */
export default function FormSubmissionFailure() {
  const label = useContactsTranslation('FormSubmissionFailure')
  const navigate = useNavigate()
  const say = (key: string) => label(key, { textTransform: 'capitalize' })
  return (
    <NoticePage
      type={NoticeType.ERROR}
      title={say('sorry (standalone)')}
      content={label('Ref: Message body')}
      actions={[
        { label: say('to home (as in navigate to the homepage)'), action: () => navigate(corePaths.Home) },
        { label: say('retry'), action: () => navigate(pagePaths.ContactForm) },
      ]}
    />
  )
}
