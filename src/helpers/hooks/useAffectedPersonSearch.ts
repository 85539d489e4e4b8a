import { useEffect, useState } from 'react'
import { useGetSiteContactsQuery } from '@/api/siteContactsApi'
import { formatPossibleAffectedPersonsList } from '@/helpers/affectedPerson'
import type { Label } from './useLabel'
import { useLoginStatus } from './useLoginStatus'

const QUIET_PERIOD = 300
const SHORTEST_SEARCH = 3
const PAGE_SIZE = 5

/** The text as it was when typing last paused. */
function usePausedText(typed: string) {
  const [paused, setPaused] = useState(typed)
  useEffect(() => {
    const timer = setTimeout(() => setPaused(typed), QUIET_PERIOD)
    return () => clearTimeout(timer)
  }, [typed])
  return paused
}

/** What a select needs to find people of the site by name. */
export function useAffectedPersonSearch(label: Label) {
  const { user } = useLoginStatus()
  const [typed, setTyped] = useState('')
  const search = usePausedText(typed)
  const { currentData: contacts, isFetching } = useGetSiteContactsQuery(
    { search, pageSize: PAGE_SIZE },
    { skip: search.length < SHORTEST_SEARCH },
  )

  function getEmptyMessage() {
    if (isFetching) return label('Loading...')
    if (typed === '') return label('Ref: Start typing')
    if (typed.length < SHORTEST_SEARCH) return label('Ref: Type at least 3 characters to search')
    return contacts?.length === 0 ? label('Ref: No affected person results') : ''
  }
  return {
    options: formatPossibleAffectedPersonsList(contacts, label, user),
    isLoading: typed !== search || isFetching,
    onInputChange: setTyped,
    noOptionsMessage: getEmptyMessage(),
  }
}
