import { useNavigate } from 'react-router'
import { NoticePage, NoticeType } from '@/components/templates/NoticePage/NoticePage'
import { pagePaths as corePaths } from '@/modules/Core/config'
import { useContactsTranslation } from '../../hooks/useContactsTranslation'

/** Thanks the user for a message. */
export default function FormSubmissionSuccess() {
  const label = useContactsTranslation('FormSubmissionSuccess')
  const navigate = useNavigate()
  const goHome = {
    label: label('to home (as in navigate to the homepage)', { textTransform: 'capitalize' }),
    action: () => navigate(corePaths.Home),
  }
  return (
    <NoticePage
      type={NoticeType.SUCCESS}
      title={label('thank you')}
      content={label('Ref: submitted success')}
      actions={[goHome]}
    />
  )
}
