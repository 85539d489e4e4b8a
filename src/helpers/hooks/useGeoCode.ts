import { useEffect } from 'react'
import { shallowEqual } from 'react-redux'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useAppSelector } from '@/store/hooks'
import { getGeoCodes } from '../getGeoCodes'

/** The user's geography; also stores its region, which every request sends in a header. */
export function useGeoCode() {
  const codes = useAppSelector(state => getGeoCodes(state.Shared.geographies), shallowEqual)
  const { currentRegionCode } = codes
  useEffect(() => {
    if (localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE) !== currentRegionCode)
      localStorage.setItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE, currentRegionCode)
  }, [currentRegionCode])
  return codes
}
