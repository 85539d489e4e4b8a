import { appInsights, SeverityLevel } from '@/appInsights'
import { useAppSelector } from '@/store/hooks'

/** The active site. With `throwWhenNoActiveSite`, the error page opens if there is none. */
export function useSite({ throwWhenNoActiveSite = false } = {}) {
  const site = useAppSelector(state => state.Core.context.site)
  if (!site && throwWhenNoActiveSite) {
    appInsights.trackException({
      exception: new Error('Active site not set'),
      severityLevel: SeverityLevel.Error,
      properties: { message: 'Active site not set' },
    })
    throw new Error('No active site')
  }
  return site
}
