import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetFoodFacilitiesQuery } from '../api/api'

/** One of the site's places to eat, once their list is there; its menu does without it. */
export function useFacility(facilityId: string) {
  const { currentData } = useGetFoodFacilitiesQuery({ siteId: useSite()?.id ?? '', useErrorBoundary: false })
  return currentData?.find(({ id }) => id === facilityId)
}
