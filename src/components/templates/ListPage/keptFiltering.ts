import type { FilteringState } from '@/components/atoms/Filters/types'
import { keepValue, readKeptValue } from '@/helpers/keptValue'

/** The user's last selection, or an empty one if the stored value is invalid. */
export function getDefaultFiltersFromCache(key: string): FilteringState {
  const kept = readKeptValue(key)
  return kept && typeof kept === 'object' ? (kept as FilteringState) : {}
}

export const cacheSelectedFilters = (key: string, filtering: FilteringState) => keepValue(key, filtering)
