import { ApplicationInsights, type ITelemetryItem } from '@microsoft/applicationinsights-web'
import { INSIGHTS_KEY } from '@/config/settings'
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
      // Prevents the service from changing the settings remotely.
      extensionConfig: { AppInsightsCfgSyncPlugin: { blkCdnCfg: true } },
    },
  })
  client.loadAppInsights()
  client.addTelemetryInitializer(hidePrivateData)
  return client
}
