import { toTable } from '@/helpers/toTable'

export const SERVICE_REQUEST_STATUS = { PENDING: 'pending', CLOSED: 'closed', OPEN: 'open' } as const
export type DisplayStatus = (typeof SERVICE_REQUEST_STATUS)[keyof typeof SERVICE_REQUEST_STATUS]

/** The displayed status by the server's, which is in lower case here. */
const statusMap: Partial<Record<string, DisplayStatus>> = toTable({
  completed: SERVICE_REQUEST_STATUS.CLOSED,
  cancelled: SERVICE_REQUEST_STATUS.CLOSED,
  pending: SERVICE_REQUEST_STATUS.PENDING,
  'on hold': SERVICE_REQUEST_STATUS.PENDING,
  local: SERVICE_REQUEST_STATUS.PENDING,
  'in progress': SERVICE_REQUEST_STATUS.OPEN,
})

/** Undefined for a status that has no badge. */
export const getDisplayStatus = (currentStatus: string | null | undefined): DisplayStatus | undefined =>
  statusMap[currentStatus?.toLowerCase() ?? '']

/** The statuses that the client gives to local requests. */
export const CurrentStatus = { InProgress: 'In Progress', Local: 'local' } as const

/** The steps of the timeline, spelled as the server sends them. */
export const serviceRequestStatus = {
  sent: 'Sent',
  received: 'Received',
  inProgress: 'In Progress',
  completed: 'Completed',
} as const
