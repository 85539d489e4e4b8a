import { useMemo, useState } from 'react'
import { tolvApi } from '@/api/tables'
import { readItems } from '@/helpers/readItems'
import { useAppDispatch } from '@/store/hooks'
import { useGetServiceRequestLightHelpdeskListInfiniteQuery } from '../../api/serviceRequestLightHelpdeskApi'
import type { HelpdeskFilters } from '../../types/helpdeskList'

/** The requests that match the filters, from all pages loaded so far. */
export function useRequestPages(filters: HelpdeskFilters) {
  const dispatch = useAppDispatch()
  const [isRefreshing, setIsRefreshing] = useState(false)
  const query = useGetServiceRequestLightHelpdeskListInfiniteQuery(filters)
  const { currentData, isError, isFetching, isFetchingNextPage, isFetchNextPageError, hasNextPage } = query

  // When a new request pushes another one to the next page, that one is loaded twice. `readItems` removes it.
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
    /** Whether it is a further page that has failed to load. */
    isNextMissing: isFetchNextPageError,
    hasMore: hasNextPage && !isError,
    loadMore: query.fetchNextPage,
    retry: isFetchNextPageError ? query.fetchNextPage : query.refetch,
    isRefreshing,
    refresh,
  }
}

export type RequestPages = ReturnType<typeof useRequestPages>
