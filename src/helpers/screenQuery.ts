import type { ApiError } from '@/api/types'

/** What a screen needs to know of its query: the result of a query's hook, or of a hook that builds on some. */
export interface ScreenQuery<Data = unknown> {
  /** The answer to the present arguments; undefined until it is there. (`data` may still be that to earlier ones.) */
  currentData?: Data | undefined
  isError: boolean
  refetch: () => unknown
}

export const isAwaited = ({ currentData, isError }: ScreenQuery) => currentData === undefined && !isError

/** Whether there is nothing to show; a failure after an answer leaves that answer. */
export const hasFailed = ({ currentData, isError }: ScreenQuery) => currentData === undefined && isError

/** Whether the server knows no such thing, so that asking again is of no use. */
export const isNotFound = (query: ScreenQuery & { error?: unknown }) =>
  hasFailed(query) && (query.error as ApiError).status === 404

/** For screens that show no answer while a newer one is on its way. */
export const withoutOutdated = <Data>(
  query: ScreenQuery<Data> & { isFetching: boolean },
): ScreenQuery<Data> => ({ ...query, currentData: query.isFetching ? undefined : query.currentData })

/** Two queries as one, which has an answer once both have. */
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
