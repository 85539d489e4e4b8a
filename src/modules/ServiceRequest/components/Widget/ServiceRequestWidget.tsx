/*
 * Lists the user's service requests as tiles in a widget, with a button that starts a new one. The
 * request list query feeds the widget twice: whole, for its state, and as the items that
 * `renderTile` turns into links to the details pages.
 */
import { useNavigate } from 'react-router'
import { PlusSignIcon } from '@/assets/icons/legacy/PlusSignIcon'
import { ToolIcon } from '@/assets/icons/legacy/ToolIcon'
import { BackgroundWidgetServiceRequestIllustration } from '@/assets/illustrations/BackgroundWidgetServiceRequestIllustration'
import { Button } from '@/components/atoms/Button/Button'
import { ListWidget } from '@/components/molecules/ListWidget/ListWidget'
import { Tile } from '@/components/molecules/Tile/Tile'
import { Size } from '@/config/constants'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { pagePaths } from '../../config'
import { formatSrForTile } from '../../helpers/formatSrForTile'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useRequestList } from '../../hooks/useRequestList'
import { useServiceRequestTranslation } from '../../hooks/useServiceRequestTranslation'
import type { ServiceRequestItem } from '../../types/serviceRequest'

export function ServiceRequestWidget() {
  const label = useServiceRequestTranslation('Widget')
  const { currentLanguageCode } = useLanguage()
  const navigate = useNavigate()
  // Turns the error boundary off for this query; the widget receives the query itself and with it
  // the failure.
  const query = useRequestList({ useErrorBoundary: false })
  // Stays an empty list as long as there is no data, so the link to all requests is missing then
  // too.
  const requests = query.currentData ?? []

  // The status badge travels as a tag with an empty name, since `addendum` is an element and not a
  // text. For the id S1 the link ends in `/S1/details?fromWidget=1`, which marks where the user
  // came from.
  const renderTile = (request: ServiceRequestItem) => {
    const { id, title, description, addendum } = formatSrForTile(request, label, currentLanguageCode)
    return (
      <Tile
        title={title}
        to={`${getRequestPath('Details', id)}?fromWidget=1`}
        description={description}
        tags={[{ name: '', element: addendum }]}
      />
    )
  }

  // The link to all requests needs at least one request, but the footer's button is passed in
  // either case, so a first request can be made from the empty widget.
  return (
    <ListWidget
      id="service-request-widget"
      illustration={<BackgroundWidgetServiceRequestIllustration />}
      title={label('Ref: Service request')}
      seeAllPath={requests.length > 0 ? pagePaths.Module : undefined}
      query={query}
      items={requests}
      itemRenderer={renderTile}
      withoutImages
      noResults={{ icon: <ToolIcon aria-hidden />, title: label('Ref: Placeholder body') }}
      footer={
        <Button
          size={Size.SMALL}
          fullWidth
          contentCenterAlign
          affix={PlusSignIcon}
          onClick={() => navigate(pagePaths.Create)}
        >
          {label('Ref: New request button')}
        </Button>
      }
    />
  )
}
