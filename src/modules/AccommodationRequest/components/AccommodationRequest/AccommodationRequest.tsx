/*
 * Shows the user's accommodation requests as a searchable list, with a button that starts a new
 * one. The date filter decides which of the server's two lists is queried, and the answer feeds
 * both the tiles and the status filter. Search and filters are handed to `ListPage`, which gets
 * the requests with an extra field for searching in comments. The button prepares the shared draft
 * before it opens the form.
 */
import { useMemo, useState } from 'react'
import { useNavigate } from 'react-router'
import { NavArrowRightIcon } from '@/assets/icons/legacy/NavArrowRightIcon'
import { AccommodationRequestListIllustration } from '@/assets/illustrations/AccommodationRequestListIllustration'
import { Button } from '@/components/atoms/Button/Button'
import type { FilteringState } from '@/components/atoms/Filters/types'
import { Tile } from '@/components/molecules/Tile/Tile'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useGetAccommodationRequestListQuery } from '../../api/accommodationRequestApi'
import { pagePaths } from '../../config'
import { getRequestHeading } from '../../helpers/getRequestHeading'
import { getRequestPath } from '../../helpers/getRequestPath'
import { useAccommodationRequestTranslation } from '../../hooks/useAccommodationRequestTranslation'
import { useGuestRequestMode } from '../../hooks/useGuestRequestMode'
import { useRequestDraft } from '../../hooks/useRequestDraft'
import type { AccommodationRequestDetails } from '../../types/accommodationRequest'
import { RequestStatus } from '../RequestStatus/RequestStatus'
import { createFilters, isPastChosen } from './requestFilters'

/**
 * A single constant, as a new array on each render would make the memos below compute again while
 * there is no data.
 */
const noRequests: AccommodationRequestDetails[] = []
/**
 * These keys must match fields of `items`; `commentsSearch` is added there.
 */
const search = { searchableKeys: ['siteName', 'commentsSearch'] }

/** Opens the form: empty, unless the last request is still being sent or has failed in the background. */
function useNewRequest() {
  const navigate = useNavigate()
  const draft = useRequestDraft()

  return () => {
    // The draft must be settled before navigating, because the form takes its default values from
    // it when it mounts. A held draft is not restarted, so its input is still there to be
    // corrected or sent again.
    if (draft.isHeld) draft.release()
    else draft.restart()
    navigate(pagePaths.CreateForm)
  }
}

export default function AccommodationRequest() {
  const label = useAccommodationRequestTranslation('AccommodationRequest')
  const { currentLanguageCode } = useLanguage()
  const isGuestMode = useGuestRequestMode()
  const startRequest = useNewRequest()
  // Starts with coming arrivals, which must agree with the default option of the date filter.
  const [upcoming, setUpcoming] = useState(true)
  const query = useGetAccommodationRequestListQuery({ upcoming })
  // `currentData` is undefined while the other list loads for the first time, whereas `data` would
  // still show coming requests under the choice of past ones.
  const requests = query.currentData ?? noRequests

  // Joins the comments into one text for the search: "Late arrival" and "Two beds" become "Late
  // arrival;Two beds". It stays undefined for a request without comments.
  const items = useMemo(
    () =>
      requests.map(request => ({
        ...request,
        commentsSearch: request.comments?.map(({ description }) => description).join(';'),
      })),
    [requests],
  )
  // The filters close over `requests`, so they must be created again whenever another list
  // arrives.
  const filter = useMemo(
    () => ({
      filters: createFilters(requests, label),
      // A change of the date filter changes the query argument, and so fetches the other list
      // instead of hiding tiles.
      handleFilteringChange: (filtering: FilteringState) => setUpcoming(!isPastChosen(filtering)),
    }),
    [requests, label],
  )

  const renderTile = (request: AccommodationRequestDetails) => {
    // The tile and its arrow lead to the same page.
    const path = getRequestPath('Details', request.id)
    return (
      <Tile
        title={getRequestHeading(request, label, currentLanguageCode)}
        to={path}
        description={request.siteName}
        oneLineDescription
        tags={[{ name: 'status', element: <RequestStatus status={request.status} /> }]}
        actions={[{ name: 'NavArrowRightIcon', icon: <NavArrowRightIcon aria-hidden />, to: path }]}
      />
    )
  }

  return (
    <ListPage
      title={label(isGuestMode ? 'Ref: GuestAccommodationRequestTitle' : 'Ref: AccommodationRequestTitle')}
      hasBackLink={false}
      query={query}
      items={items}
      itemRenderer={renderTile}
      placeholders={<TilePlaceholders withoutImage withoutActions lines={3} />}
      search={search}
      filter={filter}
      hideFilterTitle
      illustration={<AccommodationRequestListIllustration />}
      asideFirst
      actions={<Button onClick={startRequest}>{label('Ref: NewAccommodationRequest')}</Button>}
    />
  )
}
