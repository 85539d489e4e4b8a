import { history } from '@/helpers/history'
import { useAppSelector } from '@/store/hooks'
import type { FacilityDataItem } from '../api/api.types'
import { getOfferingPathAndRedirect } from '../helpers/offering'
import { FACILITY_TYPE } from '../types/types'

/** Leads to what the facility offers. */
export function useOffering({ id, facilityType, externalUrl }: FacilityDataItem) {
  const services = useAppSelector(state => state.Core.services.list)
  return () =>
    getOfferingPathAndRedirect({
      facilityId: id,
      history,
      services,
      externalUrl,
      facilityType: FACILITY_TYPE[facilityType?.name ?? ''],
    })
}
