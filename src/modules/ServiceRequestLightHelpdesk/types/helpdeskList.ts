import type { ServiceRequestLightItem } from '@/modules/ServiceRequestLight/frontDoor'

/** One page of a site's requests. */
export interface HelpdeskListResult {
  listData: { data: ServiceRequestLightItem[]; metadata?: { hasNextPage?: boolean } | null }
  /** The server refuses this user. */
  forbidden: boolean
}

/** Which of a site's requests are asked for. */
export interface HelpdeskFilters {
  siteId: string
  searchTerm?: string
  /** The first and the last moment of the asked days: local times, though they end in "Z". */
  startDate?: string
  endDate?: string
}

export const ExportServiceRequestsLightForHelpdeskFormat = { Csv: 'csv' } as const
