import { useAppSelector } from '@/store/hooks'
import { useGetGeographiesQuery } from '../api/geolocations/geolocationsApi'

/** The geographies that the service runs in; asked for when the device holds none. */
export function useGeographies() {
  const geographies = useAppSelector(state => state.Shared.geographies.list)
  const { isFetching, refetch } = useGetGeographiesQuery(undefined, { skip: geographies.length > 0 })
  return { geographies, isLoading: isFetching && geographies.length === 0, refetch }
}
