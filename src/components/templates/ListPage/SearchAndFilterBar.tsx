/*
 * Lays out the filters and the search field of a list, with the button for the filter modal. It
 * keeps no state: the text comes in through props and each change goes out through
 * `handleSearchChange`. The filters are passed as children and come before the search field.
 */
import type { ReactNode } from 'react'
import { SearchBar, type SearchBarProps } from '@/components/molecules/SearchBar/SearchBar'
import { classNames } from '@/helpers/classNames'
import styles from './ListPage.module.css'

export interface ListPageSearch extends Omit<SearchBarProps, 'handleChange'> {
  /** The fields of an item whose text is searched. */
  searchableKeys?: string[]
  /**
   * If set, this text is shown instead of the one that the list keeps.
   */
  searchString?: string
  /**
   * Told about each new text in addition to the list's own handler, which calls it.
   */
  handleSearchChange?: (text: string) => void
}

interface SearchAndFilterBarProps {
  search?: ListPageSearch | undefined
  searchString: string
  handleSearchChange: (text: string) => void
  filterButton?: ReactNode
  hasAtLeastOneFilterVisible: boolean
  withCardWrapper?: boolean
  /** The filters. */
  children?: ReactNode
  'data-testid'?: string
}

export function SearchAndFilterBar({
  search,
  searchString,
  handleSearchChange,
  filterButton,
  hasAtLeastOneFilterVisible,
  withCardWrapper,
  children,
  'data-testid': testId = 'list-page-search-bar',
}: SearchAndFilterBarProps) {
  // With a search field the filter button sits at its right, before the page's own `right`
  // content. Without one it stands alone, and `withoutSearch` is only added if there are also
  // filters in the bar.
  return (
    <div
      id="list_filters_and_search_container"
      className={classNames(styles.bar, !search && hasAtLeastOneFilterVisible && styles.withoutSearch)}
      data-cy="list-filters-and-search-container"
      data-testid={`${testId}-filters-and-search-container`}
    >
      {children}
      {search ? (
        <div data-testid={`${testId}-search-filter-wrapper`}>
          <SearchBar
            {...search}
            withCardWrapper={withCardWrapper}
            right={[filterButton, search.right]}
            searchString={search.searchString ?? searchString}
            handleChange={handleSearchChange}
            data-testid={`${testId}-search-filter-bar`}
          />
        </div>
      ) : (
        filterButton
      )}
    </div>
  )
}
