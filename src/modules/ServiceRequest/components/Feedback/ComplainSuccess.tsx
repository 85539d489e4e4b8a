/*
 * Shows a page of thanks with a way home and one back to the request whose id is in the route.
 * Unlike FeedbackSuccess, it uses the page from Core and passes the path to the request itself.
 */
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { ThankYouPage } from '@/modules/Core/components/ThankYouPage/ThankYouPage'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'

export default function ComplainSuccess() {
  const label = useServiceRequestTranslation('ComplainSuccess')
  const { id } = usePathParams<'id'>()
  return (
    <ThankYouPage
      label={label}
      homeKey="to home"
      next={{ label: label('Back to this service request'), path: getRequestPath('Details', id) }}
    />
  )
}
