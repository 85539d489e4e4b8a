/*
 * Builds the definition of a status filter for a list of service requests. Its options pair a
 * status with a label, and `apply` turns the picked value into the ids of matching requests. The
 * requests are captured on creation, so a changed list needs a new filter.
 */
import { FilterDisplayType, type FilterDefinition } from '@/components/atoms/Filters/types'
import type { Label } from '@/helpers/hooks/useLabel'
import { getDisplayStatus, SERVICE_REQUEST_STATUS } from '../../helpers/status'
import type { ServiceRequestItem } from '../../types/serviceRequest'

const ALL = 'all'
const { OPEN, PENDING, CLOSED } = SERVICE_REQUEST_STATUS

/** Requests with a missing or unknown status only match "all". */
export const createStatusFilter = (requests: ServiceRequestItem[], label: Label): FilterDefinition => ({
  id: 'filter_sr_status',
  displayType: FilterDisplayType.EXPANDED,
  options: [ALL, OPEN, PENDING, CLOSED].map(value => ({
    value,
    label: label(`status: ${value}`),
    default: value === ALL,
  })),
  // Without a picked value the status falls back to "all", which keeps each request.
  apply: ([status = ALL]) =>
    requests
      .filter(({ currentStatus }) => status === ALL || getDisplayStatus(currentStatus) === status)
      .map(({ id }) => id),
})
