import { keepValue, readKeptValue } from '@/helpers/keptValue'
import type { FilteringState } from './types'

/** What the user chose last; what is no selection counts as no choice. */
export function getDefaultFiltersFromCache(key: string): FilteringState {
  const kept = readKeptValue(key)
  return kept && typeof kept === 'object' ? (kept as FilteringState) : {}
}

export const cacheSelectedFilters = (key: string, filtering: FilteringState) => keepValue(key, filtering)
