/*
 * Reports a page view to telemetry, with the site, contract, contact and app build as properties.
 * The pathname serves twice: as the reported uri and as the source of the module name. Without a
 * contract, its id and name are undefined.
 */
import { telemetryRouterPlugin } from '@/appInsights'
import { APP_NAME, BUILD_NUMBER, MOBILE_PACKAGE_NAME } from '@/config/settings'
import { getServiceName } from '@/telemetry/getServiceName'
import type { ActiveSite, Contract } from '../types/coreState'

export interface SiteVisit {
  contactId: string
  site: ActiveSite
  contract?: Contract | null
  language: string
  pathname: string
}

export default function trackSiteVisit({ contactId, site, contract, language, pathname }: SiteVisit) {
  telemetryRouterPlugin.trackPageView({
    uri: pathname,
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
      module: getServiceName(pathname),
    },
  })
}
