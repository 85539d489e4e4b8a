/*
 * Thanks the user after feedback was sent, and offers a link back to an empty or new form.
 */
import { ThankYouPage } from '@/modules/Core/components/ThankYouPage/ThankYouPage'
import { pagePaths } from '../../config'
import { useFeedbackTranslation } from '../../hooks/useFeedbackTranslation'

export default function CreateSuccess() {
  const label = useFeedbackTranslation('CreateSuccess')
  return <ThankYouPage label={label} next={{ label: label('New feedback'), path: pagePaths.Create }} />
}
