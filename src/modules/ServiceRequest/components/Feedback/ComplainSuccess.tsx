import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import { ThankYouPage } from './ThankYouPage'

export default function ComplainSuccess() {
  const label = useServiceRequestTranslation('ComplainSuccess')
  return <ThankYouPage label={label} homeKey="to home" />
}
