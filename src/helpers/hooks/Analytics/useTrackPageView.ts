import { useEffect } from 'react'
import { useLocation } from 'react-router'
import { useAppSelector } from '@/store/hooks'
import { isTrackingAllowed } from '@/telemetry/createAnalytics'
import { useAnalytics } from './useAnalytics'

interface PageView {
  isGlobal?: boolean
  facilityId?: string
  skip?: boolean
}

/** Tracks a page view at every change of the path, and as soon as the user permits tracking. */
export function useTrackPageView({ isGlobal, facilityId, skip = false }: PageView) {
  const { pathname } = useLocation()
  const isAllowed = useAppSelector(isTrackingAllowed)
  const { trackPageViewEvent, cancelScheduledTrackPageEvenIfPossible } = useAnalytics()

  useEffect(() => {
    if (!skip && isAllowed) trackPageViewEvent(pathname, isGlobal, facilityId)
    return cancelScheduledTrackPageEvenIfPossible
  }, [
    pathname,
    isGlobal,
    facilityId,
    skip,
    isAllowed,
    trackPageViewEvent,
    cancelScheduledTrackPageEvenIfPossible,
  ])
}
