/*
 * Defines the date and status filters of the request list. They work in different ways: the status
 * filter selects among the loaded requests, while the date choice is read by `isPastChosen` and
 * makes the page load another list. Each `apply` returns the ids of the requests that it lets
 * through.
 */
import { ButtonLook } from '@/components/atoms/Button/Button'
import {
  FilterDisplayType,
  FilterPosition,
  type FilterDefinition,
  type FilteringState,
} from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'
import { statusMap } from '../../config'
import type { AccommodationRequestDetails } from '../../types/accommodationRequest'

export const DATE_FILTER = { PAST: 'past', FUTURE: 'future' } as const

/**
 * Used both to define the filter and to look up its state in `isPastChosen`, so the two cannot
 * drift apart.
 */
const DATE_FILTER_ID = 'filter_accommodation_request_date'
const ALL = 'all'

/** Whether past arrivals are chosen, for which the server has a separate list. */
export const isPastChosen = (filtering: FilteringState) =>
  filtering[DATE_FILTER_ID]?.[DATE_FILTER.PAST] === true

/** Requests with a missing or unknown status only match "all". */
const hasStatus = ({ status = '' }: AccommodationRequestDetails, chosen: string) =>
  chosen === ALL || statusMap[status.toLowerCase()] === chosen

export const createFilters = (requests: AccommodationRequestDetails[], label: Label): FilterDefinition[] => [
  {
    id: DATE_FILTER_ID,
    name: label('Ref: Date'),
    displayType: FilterDisplayType.EXPANDED,
    position: FilterPosition.NOT_IN_MODAL,
    options: [
      { value: DATE_FILTER.FUTURE, label: label('Ref: Coming arrivals'), default: true },
      { value: DATE_FILTER.PAST, label: label('Ref: Past arrivals') },
    ],
    // Lets every request through, as the loaded list already holds only the chosen period.
    apply: () => requests.map(({ id }) => id),
  },
  {
    id: 'filter_accommodation_request_status',
    name: label('Ref: Status'),
    displayType: FilterDisplayType.DROPDOWN,
    look: ButtonLook.SECONDARY_INLINE,
    position: FilterPosition.NOT_IN_MODAL,
    options: [ALL, 'open', 'pending', 'refused', 'closed'].map(value => ({
      value,
      label: label(`Ref: ${value}`),
      default: value === ALL,
    })),
    // Without a choice, `ALL` applies. Otherwise a status such as "Open" is looked up in
    // `statusMap` as "open", and the result is compared with the chosen option.
    apply: ([chosen = ALL]) => requests.filter(request => hasStatus(request, chosen)).map(({ id }) => id),
  },
]
