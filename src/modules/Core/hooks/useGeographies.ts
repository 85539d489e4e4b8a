import { useCallback, useEffect } from 'react'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { geolocationsApi } from '../api/geolocations/geolocationsApi'

const { getGeographies } = geolocationsApi.endpoints

/**
 * The geographies in which the service is available. If the device has not stored them, they are requested
 * once for all pages. After a failure, only `refetch` tries again.
 */
export function useGeographies() {
  const dispatch = useAppDispatch()
  const geographies = useAppSelector(state => state.Shared.geographies.list)
  const { isUninitialized, isLoading, error } = getGeographies.useQueryState()
  const isMissing = geographies.length === 0
  const isNotRequested = isMissing && isUninitialized

  const refetch = useCallback(
    () => dispatch(getGeographies.initiate(undefined, { forceRefetch: true, subscribe: false })),
    [dispatch],
  )
  useEffect(() => {
    if (isNotRequested) void refetch()
  }, [isNotRequested, refetch])

  return {
    geographies,
    isLoading: isNotRequested || (isMissing && isLoading),
    hasFailed: error !== undefined,
    refetch,
  }
}
