/*
 * Records a failed call as a telemetry exception with its method, address, query and status.
 */
import { appInsights, SeverityLevel } from '@/appInsights'
import type { RequestRecord } from './requestRecord'

/**
 * A query inside `url` is cut off; `queryString` is reported apart.
 */
export const reportFailedCall = ({ method, url, queryString }: RequestRecord, responseStatus: number) =>
  appInsights.trackException(
    {
      id: crypto.randomUUID(),
      severityLevel: SeverityLevel.Error,
      properties: { message: 'External call failed' },
    },
    {
      requestMethod: method,
      responseUrl: url.split('?', 1)[0],
      responseQueryString: JSON.stringify(queryString),
      responseStatus,
    },
  )
