import { useMemo } from 'react'
import { useNavigate } from 'react-router'
import { useQueryParams } from '@/helpers/hooks/useQueryParams'
import { useSite } from '@/modules/Core/hooks/useSite'
import type { HelpdeskFilters } from '../types/helpdeskList'

type AddressFilters = Omit<HelpdeskFilters, 'siteId'>

/** The filters are part of the URL, so that they can be shared, and restored with the back button. */
export function useFilters() {
  const siteId = useSite()?.id ?? ''
  const params = useQueryParams()
  const navigate = useNavigate()

  const filters: HelpdeskFilters = useMemo(() => {
    const read = (name: keyof AddressFilters) => params.get(name)?.trim() || undefined
    return { siteId, searchTerm: read('searchTerm'), startDate: read('startDate'), endDate: read('endDate') }
  }, [siteId, params])

  function changeFilters(changes: AddressFilters) {
    const changed = new URLSearchParams(params)
    changed.delete('pageNumber')
    for (const [name, value] of Object.entries(changes)) {
      if (value) changed.set(name, value)
      else changed.delete(name)
    }
    if (String(changed) !== String(params)) navigate({ search: String(changed) })
  }
  /** Not trimmed, as the user may be about to type another word. */
  const searchString = params.get('searchTerm') ?? ''
  return { filters, searchString, changeFilters }
}
