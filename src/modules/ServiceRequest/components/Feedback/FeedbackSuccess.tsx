/*
 * Thanks the user for a rating with its own texts, and leaves the navigation to ThankYouPage.
 */
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { ThankYouPage } from './ThankYouPage'

export default function FeedbackSuccess() {
  const label = useServiceRequestTranslation('FeedbackSuccess')
  return <ThankYouPage label={label} homeKey="Go to home" />
}
