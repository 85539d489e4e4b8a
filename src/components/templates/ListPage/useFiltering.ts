/*
 * Holds the search text and the filter selection of a list and works out which items remain. The
 * search runs first, and the filters are then applied to what it found. The selection comes from
 * the page if it passes one, and otherwise from local state completed with the defaults. The
 * returned handlers update the local state before they tell the page.
 */
import { useMemo, useState } from 'react'
import {
  completeSelection,
  countActiveFilters,
  getPassingItems,
  isInBar,
  isInModal,
  isShown,
} from '@/components/atoms/Filters/filterRules'
import type { FilterableItem, FilteringState, ListPageFilter } from '@/components/atoms/Filters/types'
import { useSyncedState } from '@/helpers/hooks/useSyncedState'
import type { ListPageSearch } from './SearchAndFilterBar'
import { getSearchText, searchItems } from './searchItems'
import { useSmallScreen } from './useSmallScreen'

interface FilteringInput<Item extends FilterableItem> {
  items: Item[]
  filter?: ListPageFilter | undefined
  search?: ListPageSearch | undefined
  /** `resultLimit` only applies if this is true. */
  useMetadataSet?: boolean
  /** The maximum number of search results. */
  resultLimit?: number
}

/** Keeps the search text and the filter selection of a list, and returns the items that match both. */
export function useFiltering<Item extends FilterableItem>({
  items,
  filter,
  search,
  useMetadataSet = false,
  resultLimit,
}: FilteringInput<Item>) {
  const isSmallScreen = useSmallScreen()
  const [searchString, setSearchString] = useSyncedState(search?.searchString ?? '')
  const [committed, setCommitted] = useState<FilteringState>({})
  const filters = filter?.filters ?? []

  const filtering = filter?.filtering ?? completeSelection(filter, committed)
  // Setting state during rendering makes React render again at once, so this has to settle:
  // `completeSelection` must return the same object when there is nothing left to add, or the
  // renders would not end.
  if (filtering !== committed) setCommitted(filtering)

  // Used only for the two flags about the bar and the modal. Counting and filtering get all
  // definitions.
  const shownFilters = filters.filter(definition => isShown(definition, filtering))
  // The limit applies to the search, before the filters. With a limit of 20, filters that reject 5
  // of the matches leave 15, even if more items would match.
  const limit = useMetadataSet ? resultLimit : undefined
  const foundItems = useFoundItems(items, searchString, search?.searchableKeys, limit)
  const filterItems = useMemo(
    () => getPassingItems(foundItems, filter?.filters ?? [], filtering),
    [foundItems, filter, filtering],
  )

  return {
    filterItems,
    hasFilters: filters.length > 0,
    selectedNum: countActiveFilters(filters, filtering, isSmallScreen),
    hasAtLeastOneFilterInModal: shownFilters.some(definition => isInModal(definition, isSmallScreen)),
    hasAtLeastOneFilterVisible: shownFilters.some(definition => isInBar(definition, isSmallScreen)),
    searchString,
    filtering,
    handleSearchChange: (text: string) => {
      setSearchString(text)
      search?.handleSearchChange?.(text)
    },
    // If the page passes its own `filtering`, it has to take over this selection, because the next
    // render puts the page's value back.
    handleFilteringChange: (selection: FilteringState) => {
      setCommitted(selection)
      filter?.handleFilteringChange?.(selection)
    },
  }
}

function useFoundItems<Item extends FilterableItem>(
  items: Item[],
  searchString: string,
  keys: string[] | undefined,
  limit: number | undefined,
) {
  // The memo depends on this flag and not on the text: going from 's' to 'sa' reuses the prepared
  // texts, and nothing is prepared before the first letter.
  const isSearching = searchString !== ''
  // Memoised, so that it isn't created again at every key press.
  const texts = useMemo(
    () => (isSearching && keys ? items.map(item => getSearchText(item, keys)) : undefined),
    [items, keys, isSearching],
  )
  // Without a search text or without keys the original array is returned, uncut by the limit and
  // with the same identity, so the filters needn't run again because of it.
  return useMemo(
    () => (texts ? searchItems(items, texts, searchString, limit) : items),
    [items, texts, searchString, limit],
  )
}
