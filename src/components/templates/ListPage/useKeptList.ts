import { useState } from 'react'
import type { FilteringState } from './types'

export type KeptList = ReturnType<typeof useKeptList>

/** What the user looks for in a list. Held above a module's screens, it is there again on the way back to the list. */
export function useKeptList() {
  const [searchString, handleSearchChange] = useState('')
  const [filtering, handleFilteringChange] = useState<FilteringState>({})
  return {
    parentSearch: { searchString, handleSearchChange },
    parentFilter: { filtering, handleFilteringChange },
  }
}
