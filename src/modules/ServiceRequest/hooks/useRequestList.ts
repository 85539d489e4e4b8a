import type { ErrorPageOption } from '@/api/errorPageOption'
import { useGetServiceRequestsQuery } from '../api/serviceRequestApi'

const FOUR_MINUTES = 240_000

/** The user's requests, asked for again every four minutes while they are on screen. */
export const useRequestList = (list: ErrorPageOption) =>
  useGetServiceRequestsQuery(list, { pollingInterval: FOUR_MINUTES })
