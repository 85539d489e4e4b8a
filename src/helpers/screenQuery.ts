import type { ApiError } from '@/api/types'

/**
 * The parts of a query that `ListPage`, `QueryPage` and `ListWidget` need: the result of its hook, or one derived from
 * it.
 */
export interface ScreenQuery<Data = unknown> extends QueryState<Data> {
  refetch: () => unknown
}

export interface QueryState<Data = unknown> {
  /** The answer for the current arguments, undefined while it loads. (`data` may still be that for earlier ones.) */
  currentData?: Data | undefined
  isError: boolean
  /** Why the last call failed, also while the next one is under way. */
  error?: unknown
}

export const isAwaited = ({ currentData, isError }: QueryState) => currentData === undefined && !isError

/** Whether the query failed with nothing to show; a failed refetch leaves the earlier answer. */
export const hasFailed = ({ currentData, isError }: ScreenQuery) => currentData === undefined && isError

/** Whether the server answered 404, so that a retry is of no use. */
export const isNotFound = (query: ScreenQuery) => hasFailed(query) && (query.error as ApiError).status === 404

/** For screens that show no earlier answer during a refetch. */
export const withoutOutdated = <Data>(
  query: ScreenQuery<Data> & { isFetching: boolean },
): ScreenQuery<Data> => ({ ...query, currentData: query.isFetching ? undefined : query.currentData })

/** Combines two queries into one, which has an answer once both have. */
export const joinQueries = <First, Second>(
  first: ScreenQuery<First>,
  second: ScreenQuery<Second>,
): ScreenQuery<[First, Second]> => ({
  currentData:
    first.currentData !== undefined && second.currentData !== undefined
      ? [first.currentData, second.currentData]
      : undefined,
  isError: hasFailed(first) || hasFailed(second),
  refetch: () => [first, second].filter(hasFailed).map(({ refetch }) => refetch()),
})
