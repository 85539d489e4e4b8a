import { ApplicationInsights, type ITelemetryItem } from '@microsoft/applicationinsights-web'
import { INSIGHTS_KEY } from '@/config/settings'
import { isTrackingAllowed } from './createAnalytics'
import { redact } from './redact'

function hidePrivateData(item: ITelemetryItem) {
  for (const part of ['baseData', 'data', 'ext', 'tags'] as const)
    if (item[part]) Object.assign(item[part], redact(item[part]))
}

export function startMonitoring() {
  const client = new ApplicationInsights({
    config: {
      instrumentationKey: INSIGHTS_KEY,
      loggingLevelConsole: 0,
      loggingLevelTelemetry: 0,
      enableAjaxErrorStatusText: true,
      enableUnhandledPromiseRejectionTracking: true,
      enableCorsCorrelation: true,
      correlationHeaderExcludedDomains: ['maps.googleapis.com', 'fonts.googleapis.com'],
      disableCookiesUsage: !isTrackingAllowed(),
      // Prevents the service from changing the settings remotely.
      extensionConfig: { AppInsightsCfgSyncPlugin: { blkCdnCfg: true } },
    },
  })
  client.loadAppInsights()
  client.addTelemetryInitializer(hidePrivateData)
  // Users of iOS may still be deciding. Until they allow tracking, the cookies wait in the page's memory.
  client.addTelemetryInitializer(() => client.getCookieMgr().setEnabled(isTrackingAllowed()))
  return client
}
