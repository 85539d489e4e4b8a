import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetFoodFacilitiesQuery } from '../api/api'

/** One of the site's places to eat, once their list is there. */
export const useFacility = (facilityId: string) =>
  useGetFoodFacilitiesQuery({ siteId: useSite()?.id ?? '' }).currentData?.find(({ id }) => id === facilityId)
