import { hasFailed, type ScreenQuery } from '@/helpers/screenQuery'
import { DataNotLoaded } from './DataNotLoaded'

/** The error message for a form that needs several queries. "Retry" refetches those that failed. */
export function AnyNotLoaded({ queries }: { queries: ScreenQuery[] }) {
  const failed = queries.filter(hasFailed)
  return failed.length > 0 && <DataNotLoaded onRetry={() => failed.map(({ refetch }) => refetch())} />
}
