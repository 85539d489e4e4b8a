/*
 * Reads the request list and, while a component uses it, asks again every four minutes.
 */
import type { ErrorPageOption } from '@/api/errorPageOption'
import { useGetServiceRequestsQuery } from '../api/serviceRequestApi'

const FOUR_MINUTES = 240_000

export const useRequestList = (list: ErrorPageOption) =>
  useGetServiceRequestsQuery(list, { pollingInterval: FOUR_MINUTES })
