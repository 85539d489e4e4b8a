/*
 * Keeps what the user has searched for and which locations are open, and derives the list to show
 * from both. An opened location takes precedence over the search, whose text is kept and applies
 * again once browsing stops.
 */
import { useState } from 'react'
import { useFiltering } from '@/components/templates/ListPage/useFiltering'
import { useServiceRequestSetupOptionValue } from '../../hooks/useServiceRequestSetupOption'
import type { LocationItem } from '../../types/location'
import { removeAccents } from '@/helpers/removeAccents'
import type { OfferedLocation } from './renderLocationItem'

const SEARCHABLE_KEYS = ['title', 'searchableTitle']

/** The user can search the site's locations, or open them level by level. */
export function useLocationChoice(locations: LocationItem[]) {
  // A missing option gives NaN or 0, and both mean that there is no limit.
  const resultLimit = Number(useServiceRequestSetupOptionValue('locationSearchResultLimit').value)
  const keywordLength = Number(useServiceRequestSetupOptionValue('locationSearchKeywordLength').value) || 1
  const [browsePath, setBrowsePath] = useState<OfferedLocation[]>([])
  const { filterItems, searchString, handleSearchChange } = useFiltering({
    items: locations,
    search: { searchableKeys: SEARCHABLE_KEYS },
    useMetadataSet: true,
    resultLimit: resultLimit || undefined,
  })
  const searchText = searchString.trim()
  // The last entry of the path is the one whose children are shown.
  const parent = browsePath.at(-1)

  function getShownLocations() {
    if (filterItems.length === 0) return []
    if (parent) return locations.filter(({ parentId }) => parentId === parent.id)
    return searchText ? filterItems : locations.filter(({ level }) => level === 1)
  }
  return {
    shownLocations: getShownLocations(),
    searchString,
    searchText,
    /** The maximum number of results, once it has been reached. */
    reachedLimit: resultLimit && searchText && filterItems.length >= resultLimit ? resultLimit : undefined,
    // With a keyword length of 3, "ab" is ignored and the earlier search stays, while "abc" or an
    // emptied field goes through.
    search: (text: string) => {
      const plainText = removeAccents(text)
      const { length } = plainText.trim()
      if (length === 0 || length >= keywordLength) handleSearchChange(plainText)
    },
    browsePath,
    // Builds a new array, as React wouldn't render again for a changed old one.
    browse: (location: OfferedLocation) => setBrowsePath([...browsePath, location]),
    goUp: () => setBrowsePath(browsePath.slice(0, -1)),
    stopBrowsing: () => setBrowsePath([]),
  }
}
