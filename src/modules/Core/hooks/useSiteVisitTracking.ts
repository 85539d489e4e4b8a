/*
 * Reports a visit from an effect that runs again whenever the location, the permission or one of
 * the visitor's details changes.
 */
import { useEffect } from 'react'
import { useLocation } from 'react-router'
import { isIosMobile } from '@/helpers/isIosMobile'
import { useAppSelector } from '@/store/hooks'
import { hasSession } from '../helpers/tokensHelpers'
import trackSiteVisit, { type SiteVisit } from '../helpers/trackSiteVisit.helper'

interface Visitor extends Omit<SiteVisit, 'site' | 'pathname'> {
  site?: SiteVisit['site'] | null
}

/** Tracks the pages that a site's users visit; on iOS only with their permission. */
export function useSiteVisitTracking({ contactId, site, contract, language }: Visitor) {
  const location = useLocation()
  // On iOS, a permission that has not been set counts as a refusal.
  const isAllowed = useAppSelector(state => !isIosMobile() || Boolean(state.Core.user.useDataTracking))

  useEffect(() => {
    // The session is not a dependency but is read on each run, so signing out sends nothing by
    // itself.
    if (!isAllowed || !site || !hasSession()) return
    trackSiteVisit({ contactId, site, contract, language, pathname: location.pathname })
  }, [location, isAllowed, site, contactId, contract, language])
}
