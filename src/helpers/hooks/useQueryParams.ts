import { useMemo } from 'react'
import { useLocation } from 'react-router'

/** The query parameters of the current URL. */
export function useQueryParams() {
  const { search } = useLocation()
  return useMemo(() => new URLSearchParams(search), [search])
}
