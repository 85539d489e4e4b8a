import { hasFailed, type ScreenQuery } from '@/helpers/screenQuery'
import { DataNotLoaded } from './DataNotLoaded'

/** For a form whose choices come from several queries: asks again for those that did not come. */
export function AnyNotLoaded({ queries }: { queries: ScreenQuery[] }) {
  const failed = queries.filter(hasFailed)
  return failed.length > 0 && <DataNotLoaded onRetry={() => failed.map(({ refetch }) => refetch())} />
}
