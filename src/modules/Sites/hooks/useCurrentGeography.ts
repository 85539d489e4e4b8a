import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useAppSelector } from '@/store/hooks'

/** The country whose services the user has chosen. */
export function useCurrentGeography() {
  const { currentGeoCode } = useGeoCode()
  return useAppSelector(state => state.Shared.geographies.list.find(({ code }) => code === currentGeoCode))
}
