/*
 * Filters the requests by a typed text, over a fixed set of their fields. The searchable texts are
 * prepared once per list of requests, so typing repeats just the search and not the preparation.
 */
import { useMemo, useState } from 'react'
import { getSearchText, searchItems } from '@/components/templates/ListPage/searchItems'
import { removeAccents } from '@/helpers/removeAccents'
import type { ServiceRequestLightItem } from '../../types/serviceRequestLight'

const searchableKeys = [
  'title',
  'description',
  'affectedPersonFullName',
  'roomText',
  'buildingText',
  'serviceRequestNumber',
]

/** Ignores accents, both in the requests and in the search text. */
export function useRequestSearch(requests: ServiceRequestLightItem[]) {
  const [searchString, setSearchString] = useState('')
  const texts = useMemo(
    () => requests.map(request => removeAccents(getSearchText(request, searchableKeys))),
    [requests],
  )
  // Requests and texts must stay in the same order and of the same length, as both come from one
  // list.
  const found = useMemo(() => searchItems(requests, texts, searchString), [requests, texts, searchString])
  return {
    found,
    search: { searchString, handleSearchChange: (typed: string) => setSearchString(removeAccents(typed)) },
  }
}
