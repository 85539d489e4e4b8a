import { CATEGORY_FILTER, MOMENT_FILTER } from '@/components/atoms/Filters/filterRules'
import type { FilteringState } from '@/components/atoms/Filters/types'
import { isDeepEqual } from '@/helpers/isDeepEqual'

/**
 * Adds the filters that the user has changed to their choice, without the defaults in the rest of the selection. A new
 * moment also changes the category: the user's last one may not have been shown, as the menu had no such dishes.
 */
export function changeChoice(choice: FilteringState, shown: FilteringState, selection: FilteringState) {
  const isChanged = (id: string) => !isDeepEqual(selection[id], shown[id])
  const changes = Object.keys(selection).filter(
    id => isChanged(id) || (id === CATEGORY_FILTER && isChanged(MOMENT_FILTER)),
  )
  return { ...choice, ...Object.fromEntries(changes.map(id => [id, selection[id]!])) }
}
