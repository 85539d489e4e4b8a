/*
 * Joins a facility with the services in the store into a handler for clicks.
 */
import { history } from '@/helpers/history'
import { useAppSelector } from '@/store/hooks'
import type { FacilityDataItem } from '../api/api.types'
import { getFacilityType } from '../helpers/getFacilityType'
import { getOfferingPathAndRedirect } from '../helpers/offering'

/** Returns a function that opens the facility's offering. */
export function useOffering(facility: FacilityDataItem) {
  // Read during the render, since a hook can't be called in the handler; the handler thus uses the
  // services of the render that made it.
  const services = useAppSelector(state => state.Core.services.list)
  return () =>
    getOfferingPathAndRedirect({
      facilityId: facility.id,
      facilityType: getFacilityType(facility),
      externalUrl: facility.externalUrl,
      services,
      history,
    })
}
