import { ApplicationInsights, type ITelemetryItem } from '@microsoft/applicationinsights-web'
import { INSIGHTS_KEY } from '@/config/settings'
import { history } from '@/helpers/history'
import { redact } from './redact'

/** Until then, the page's title may not be set. */
const PAGE_VIEW_DELAY = 500

function hidePrivateData(item: ITelemetryItem) {
  for (const part of ['baseData', 'data', 'ext', 'tags'] as const)
    if (item[part]) Object.assign(item[part], redact(item[part]))
}

function followHistory(client: ApplicationInsights) {
  client.trackPageView({ uri: history.location.pathname })
  history.listen(({ pathname }) => {
    setTimeout(() => client.trackPageView({ uri: pathname }), PAGE_VIEW_DELAY)
  })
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
  followHistory(client)
  return client
}
