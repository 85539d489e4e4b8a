import { type ErrorPageOption, refreshOldAnswer } from '@/api/errorPageOption'
import { useGetServiceRequestsQuery } from '../api/serviceRequestApi'

const FOUR_MINUTES = 240_000

/** The user's requests, asked for again every four minutes while they are on screen. */
export const useRequestList = (option: ErrorPageOption) =>
  useGetServiceRequestsQuery(option, { ...refreshOldAnswer, pollingInterval: FOUR_MINUTES })
