import { useState } from 'react'
import type { FilteringState } from '@/components/atoms/Filters/types'

export type KeptList = ReturnType<typeof useKeptList>

/**
 * The search text and filters of a list. Called above the routes of a module, it keeps them while the user visits other
 * pages of that module.
 */
export function useKeptList() {
  const [searchString, handleSearchChange] = useState('')
  const [filtering, handleFilteringChange] = useState<FilteringState>({})
  return {
    parentSearch: { searchString, handleSearchChange },
    parentFilter: { filtering, handleFilteringChange },
  }
}
