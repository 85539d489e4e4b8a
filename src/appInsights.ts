import type {
  ICustomProperties,
  IEventTelemetry,
  IExceptionTelemetry,
  IPageViewTelemetry,
  ITraceTelemetry,
} from '@microsoft/applicationinsights-web'
import { INSIGHTS_KEY } from '@/config/settings'
import { createServiceClient } from '@/telemetry/lateClient'

export const SeverityLevel = { Verbose: 0, Information: 1, Warning: 2, Error: 3, Critical: 4 } as const

const withClient = INSIGHTS_KEY
  ? createServiceClient(async () => (await import('@/telemetry/monitoringClient')).startMonitoring())
  : () => undefined

/** Sends data to the monitoring service. Builds without its key send nothing. */
export const appInsights = {
  trackException: (exception: IExceptionTelemetry, customProperties?: ICustomProperties) =>
    withClient(client => client.trackException(exception, customProperties)),
  trackTrace: (trace: ITraceTelemetry) => withClient(client => client.trackTrace(trace)),
  trackEvent: (event: IEventTelemetry) => withClient(client => client.trackEvent(event)),
  trackPageView: (pageView: IPageViewTelemetry) => withClient(client => client.trackPageView(pageView)),
}

/** Reports errors that occur before the monitoring client has loaded; after that, it catches them itself. */
function keepEarlyFailures() {
  const listening = new AbortController()
  const keep = (exception: unknown) => appInsights.trackException({ exception: exception as Error })
  const { signal } = listening
  window.addEventListener('error', ({ error }) => keep(error), { signal })
  window.addEventListener('unhandledrejection', ({ reason }) => keep(reason), { signal })
  withClient(() => listening.abort())
}

if (INSIGHTS_KEY) keepEarlyFailures()

/** An alias for the error boundary and site visits. */
export const telemetryRouterPlugin = appInsights
