import { useMemo, useState } from 'react'
import { tolvApi } from '@/api/tables'
import { readItems } from '@/helpers/readItems'
import { useAppDispatch } from '@/store/hooks'
import { useGetServiceRequestLightHelpdeskListInfiniteQuery } from '../../api/serviceRequestLightHelpdeskApi'
import type { HelpdeskFilters } from '../../types/helpdeskList'

/** The asked requests, as many pages of them as were scrolled to. */
export function useRequestPages(filters: HelpdeskFilters) {
  const dispatch = useAppDispatch()
  const [isRefreshing, setIsRefreshing] = useState(false)
  const query = useGetServiceRequestLightHelpdeskListInfiniteQuery(filters)
  const { currentData, isError, isFetching, isFetchingNextPage, isFetchNextPageError, hasNextPage } = query

  // A request that came in meanwhile moves another one on to the next page, where it would stand again.
  const requests = useMemo(
    () => readItems(currentData?.pages.flatMap(({ listData }) => listData.data)),
    [currentData],
  )

  async function refresh() {
    setIsRefreshing(true)
    dispatch(tolvApi.util.invalidateTags(['service_request_light_helpdesk', 'service_request_light']))
    await query.refetch()
    setIsRefreshing(false)
  }

  return {
    requests,
    isForbidden: currentData?.pages.some(({ forbidden }) => forbidden) ?? false,
    isLoading: isFetching,
    isFetchingNextPage,
    hasFailed: isError,
    /** The failure is that of a further page. */
    isNextMissing: isFetchNextPageError,
    hasMore: hasNextPage && !isError,
    loadMore: query.fetchNextPage,
    retry: isFetchNextPageError ? query.fetchNextPage : query.refetch,
    isRefreshing,
    refresh,
  }
}

export type RequestPages = ReturnType<typeof useRequestPages>
