import { useEffect } from 'react'
import { useLocation } from 'react-router'
import { appInsights } from '@/appInsights'
import { APP_NAME, BUILD_NUMBER, MOBILE_PACKAGE_NAME } from '@/config/settings'
import { isIosMobile } from '@/helpers/isIosMobile'
import { useAppSelector } from '@/store/hooks'
import { getServiceName } from '@/telemetry/getServiceName'
import type { ActiveSite, Contract } from '../types/coreState'

interface SiteVisit {
  contactId: string
  site?: ActiveSite | null
  contract?: Contract | null
  language: string
}

/** Tells monitoring which site's user sees which page; on iOS only with the user's leave. */
export function useSiteVisitTracking({ contactId, site, contract, language }: SiteVisit) {
  const location = useLocation()
  const isAllowed = useAppSelector(state => !isIosMobile() || Boolean(state.Core.user.useDataTracking))

  useEffect(() => {
    if (!isAllowed || !site) return
    appInsights.trackPageView({
      uri: location.pathname,
      properties: {
        siteId: site.id,
        siteName: site.name,
        contactId,
        contractId: contract?.id,
        contractName: contract?.name,
        language,
        appName: APP_NAME,
        appVersion: BUILD_NUMBER,
        appPackage: MOBILE_PACKAGE_NAME,
        module: getServiceName(location.pathname),
      },
    })
  }, [location, isAllowed, site, contactId, contract, language])
}
