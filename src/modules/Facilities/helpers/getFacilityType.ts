/*
 * Maps the type name sent by the server to a `FacilityType`; missing and unknown names give
 * `Undefined`.
 */
import type { FacilityDataItem } from '../api/api.types'
import { FACILITY_TYPE, FacilityType } from '../types/types'

export const getFacilityType = ({ facilityType }: FacilityDataItem) =>
  FACILITY_TYPE[facilityType?.name ?? ''] ?? FacilityType.Undefined
