/*
 * Loads the event named in the path for the active site and picks what the page shows: the event,
 * or an error page when the answer is a refusal. Other failures leave no data and are left to
 * QueryPage through the query.
 */
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { ERROR_CODES } from '@/config/constants'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import GenericErrorPage from '@/modules/Core/components/GenericErrorPage/GenericErrorPage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetEventQuery } from '../../api/eventsApi'
import { useEventTranslation } from '../../hooks/useEventTranslation'
import { EventDetail } from './EventDetail'

export default function Details() {
  const label = useEventTranslation('EventDetails')
  const { id } = usePathParams<'id'>()
  const query = useGetEventQuery({ id, siteId: useSite({ throwWhenNoActiveSite: true })?.id ?? '' })
  // currentData is empty while another event loads, so a refusal of the previous one doesn't
  // linger.
  const { notFound, permissionDenied } = query.currentData ?? {}
  // Not found goes first if both are set. The text is used only when one of them is.
  const reason = notFound ? ERROR_CODES.NOT_FOUND : String(permissionDenied)
  // The key remounts the details for another event, which clears the chosen day and any open
  // window.
  return (
    <QueryPage
      query={query}
      title={label('Ref: Page title')}
      notFound={(notFound || permissionDenied) && <GenericErrorPage errors={[reason]} />}
    >
      {({ eventDetails, onDifferentSite }) =>
        eventDetails && <EventDetail key={eventDetails.id} {...{ eventDetails, onDifferentSite }} />
      }
    </QueryPage>
  )
}
