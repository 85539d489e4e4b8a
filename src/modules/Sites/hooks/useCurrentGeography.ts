/*
 * Finds the stored geography with the current code; undefined if the list has none.
 */
import { useGeoCode } from '@/helpers/hooks/useGeoCode'
import { useAppSelector } from '@/store/hooks'

export function useCurrentGeography() {
  const { currentGeoCode } = useGeoCode()
  return useAppSelector(state => state.Shared.geographies.list.find(({ code }) => code === currentGeoCode))
}
