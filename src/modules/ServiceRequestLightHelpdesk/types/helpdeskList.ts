import type { ServiceRequestLightItem } from '@/modules/ServiceRequestLight/frontDoor'

export interface HelpdeskListResult {
  listData: { data: ServiceRequestLightItem[]; metadata?: { hasNextPage?: boolean } | null }
  /** The server has refused access to this user. */
  forbidden: boolean
}

export interface HelpdeskFilters {
  siteId: string
  searchTerm?: string
  /** The first and last moment of the chosen days, in local time although they end in "Z". */
  startDate?: string
  endDate?: string
}

export const ExportServiceRequestsLightForHelpdeskFormat = { Csv: 'csv' } as const
