/*
 * Turns typed text into the options, loading state and empty message of a select. The text is in
 * `typed` at once, reaches `search` after 300 ms without a change, and is queried from there if it
 * is long enough.
 */
import { useEffect, useState } from 'react'
import { useGetSiteContactsQuery } from '@/api/siteContactsApi'
import { formatPossibleAffectedPersonsList } from '@/helpers/affectedPerson'
import type { Label } from './useLabel'
import { useLoginStatus } from './useLoginStatus'

const DEBOUNCE_TIME = 300
const MINIMUM_LENGTH = 3
const PAGE_SIZE = 5

/** Debounces the typed text. */
function useDebounced(typed: string) {
  const [debounced, setDebounced] = useState(typed)
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(typed), DEBOUNCE_TIME)
    // Each new text cancels the timer of the one before: "ann" typed quickly causes one search,
    // not three.
    return () => clearTimeout(timer)
  }, [typed])
  return debounced
}

/** The props of a select that searches the site's people by name. */
export function useAffectedPersonSearch(label: Label) {
  const { user } = useLoginStatus()
  const [typed, setTyped] = useState('')
  const search = useDebounced(typed)
  // `currentData` is undefined while a new search loads, whereas `data` would still hold the
  // people of the previous one.
  const { currentData: contacts, isFetching } = useGetSiteContactsQuery(
    { search, pageSize: PAGE_SIZE },
    { skip: search.length < MINIMUM_LENGTH },
  )

  function getEmptyMessage() {
    if (isFetching) return label('Loading...')
    if (typed === '') return label('Ref: Start typing')
    if (typed.length < MINIMUM_LENGTH) return label('Ref: Type at least 3 characters to search')
    return contacts?.length === 0 ? label('Ref: No affected person results') : ''
  }
  return {
    options: formatPossibleAffectedPersonsList(contacts, label, user),
    isLoading: typed !== search || isFetching,
    onInputChange: setTyped,
    noOptionsMessage: getEmptyMessage(),
  }
}
