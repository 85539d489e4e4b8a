/*
 * Reports a viewed article to Application Insights as a page view, adding the app's name, build,
 * package and module to the properties that the caller supplies.
 */
import { appInsights } from '@/appInsights'
import { APP_NAME, BUILD_NUMBER, MOBILE_PACKAGE_NAME } from '@/config/settings'
import { moduleId } from '../../config'

interface ContentView {
  contentTitle: string
  siteId: string
  siteName: string
  contractId: string
  contractName: string
  language: string
}

export const trackContentViews = (view: ContentView) =>
  appInsights.trackPageView({
    properties: {
      ...view,
      appName: APP_NAME,
      appVersion: BUILD_NUMBER,
      appPackage: MOBILE_PACKAGE_NAME,
      module: moduleId,
    },
  })
