/*
 * Builds a page around a list, with optional search, filters, side column and buttons. The items
 * first pass through `useFiltering`, which keeps the search text and the selection and returns the
 * items that match. The bar above the list shows that state and sends changes back to it, while
 * `ListBody` turns the matching items and the state of the query into what the user sees. The
 * finished main column is then placed alone or beside the side column.
 */
import { useState, type ReactNode } from 'react'
import type { FilterableItem, ListPageFilter } from '@/components/atoms/Filters/types'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import type { InfoMessageProps } from '@/components/molecules/InfoMessage/InfoMessage'
import type { TileVariant } from '@/components/molecules/Tile/types'
import type { ListConfig, ListSection } from '@/components/molecules/TilesList/types'
import { ActionsBar } from '@/components/templates/ActionsBar/ActionsBar'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import { isActionsBar } from '@/components/templates/Container/displayName'
import { SimplePage, type SimplePageProps } from '@/components/templates/SimplePage/SimplePage'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import { partId } from '@/helpers/partId'
import type { ScreenQuery } from '@/helpers/screenQuery'
import { FilterButton } from './FilterButton'
import { ListBody } from './ListBody'
import { ListFilters } from './ListFilters'
import styles from './ListPage.module.css'
import { SearchAndFilterBar, type ListPageSearch } from './SearchAndFilterBar'
import { useFiltering } from './useFiltering'

/**
 * `actions` is taken out of the props of `SimplePage` because this page places the buttons itself,
 * after the columns.
 */
interface ListPageProps<Item extends FilterableItem> extends Omit<SimplePageProps, 'actions'> {
  items: Item[]
  /** The query that returns the items. While it is loading, and if it has failed, no items are shown. */
  query?: ScreenQuery
  /** Shown while the query is loading. Default: skeletons of tiles. */
  placeholders?: ReactNode
  itemRenderer?: (item: Item) => ReactNode
  /** Renders the visible items instead of `itemRenderer`. */
  customListRenderer?: (items: Item[]) => ReactNode
  search?: ListPageSearch
  filter?: ListPageFilter
  config?: ListConfig
  sections?: ListSection<Item>[]
  noResults?: InfoMessageProps
  /**
   * For pages without a `query`. An empty list then shows an error instead of `noResults`, but
   * without a way to retry.
   */
  errorWithFetchingData?: boolean
  noResultsClasses?: string
  /**
   * Marks the list as loading, but the skeletons above it and `placeholders` only appear for a
   * `query` that is loading.
   */
  isLoading?: boolean
  /** Shown above the search. */
  listTopContent?: ReactNode
  listHeader?: ReactNode
  description?: ReactNode
  hideFilterTitle?: boolean
  tileVariant?: TileVariant
  twoTilesColumns?: boolean
  /** Shown beside the list in wide windows. */
  illustration?: ReactNode
  /** A `Column.Side` or `Column.Complementary` in place of the illustration. */
  aside?: ReactNode
  /**
   * Puts the side column before the list in the markup, and so also in reading and tab order.
   */
  asideFirst?: boolean
  /** The page's buttons, or an `ActionsBar` with them. */
  actions?: ReactNode
  mainColumnClassName?: string
}

/** A page with a list that can be searched and filtered. */
export function ListPage<Item extends FilterableItem>({
  items,
  query,
  placeholders,
  itemRenderer,
  customListRenderer,
  search,
  filter,
  config,
  sections,
  noResults,
  errorWithFetchingData = false,
  noResultsClasses,
  isLoading,
  listTopContent,
  listHeader,
  description,
  hideFilterTitle = false,
  tileVariant,
  twoTilesColumns,
  illustration,
  aside = illustration && <Column.Complementary>{illustration}</Column.Complementary>,
  asideFirst = false,
  actions,
  mainColumnClassName,
  children,
  'data-testid': testId,
  ...page
}: ListPageProps<Item>) {
  const label = useLabel()
  // Kept here because the button that opens the modal is in the search bar, while the modal itself
  // is drawn by `ListFilters`.
  const [isModalOpen, setIsModalOpen] = useState(false)
  // This knows nothing about the query, so it also filters items that are out of date. `ListBody`
  // decides later whether they are shown.
  const list = useFiltering({ items, filter, search })

  // False if none of the shown filters belongs in the modal, and then nothing is drawn. The key is
  // needed because the search bar puts the button in an array.
  const filterButton = list.hasAtLeastOneFilterInModal && (
    <FilterButton
      key="filters"
      label={label('Filters')}
      srOnlyLabel={label('{selectedNum} active filters', { replace: { selectedNum: list.selectedNum } })}
      selectedNum={list.selectedNum}
      data-testid={testId}
      onClick={() => setIsModalOpen(true)}
    />
  )

  // Built once and used by both layouts below. The search text and the selection are state of this
  // component, not of the column, so they don't depend on which layout is drawn.
  const mainColumn = (
    <Column.Main className={classNames('withListSheets', mainColumnClassName)}>
      {listTopContent}
      {(search || filter) && (
        <SearchAndFilterBar
          search={search}
          searchString={list.searchString}
          handleSearchChange={list.handleSearchChange}
          filterButton={filterButton}
          hasAtLeastOneFilterVisible={list.hasAtLeastOneFilterVisible}
          data-testid={partId(testId, 'search-bar-list-page')}
        >
          {filter && list.hasFilters && (
            <ListFilters
              filters={filter.filters}
              filtering={list.filtering}
              onCommit={list.handleFilteringChange}
              isModalOpen={isModalOpen}
              setModalState={setIsModalOpen}
              hideTitle={hideFilterTitle}
              data-testid={partId(testId, 'search-bar-list-page-filters')}
            />
          )}
        </SearchAndFilterBar>
      )}
      {listHeader && (
        <Title tag={TitleTag.H2} size={TitleSize.SUBTITLES}>
          {listHeader}
        </Title>
      )}
      {description && <p className="bodyMDefault">{description}</p>}
      <ListBody
        items={list.filterItems}
        query={query}
        placeholders={placeholders}
        errorWithFetchingData={errorWithFetchingData}
        isLoading={isLoading}
        config={config}
        sections={sections}
        noResults={noResults}
        noResultsClasses={noResultsClasses}
        itemRenderer={itemRenderer}
        customListRenderer={customListRenderer}
        tileVariant={tileVariant}
        twoTilesColumns={twoTilesColumns}
        data-testid={partId(testId, 'content-list')}
      />
      {children}
    </Column.Main>
  )

  // A ready `ActionsBar` must not be wrapped again, or there would be a bar inside a bar. Without
  // actions the value stays empty and nothing is drawn.
  const actionsBar = isActionsBar(actions) ? actions : actions && <ActionsBar>{actions}</ActionsBar>

  // `aside` falls back to the illustration only if it is undefined, so an `aside` of null gives
  // the single column even with an illustration. Changing between the two layouts mounts the main
  // column anew, because its parent is a different element; state inside it, such as the number of
  // items scrolled to, then starts again.
  return (
    <SimplePage {...page} data-testid={testId}>
      {aside ? (
        <Container>
          {asideFirst && aside}
          {mainColumn}
          {!asideFirst && aside}
          {actionsBar}
        </Container>
      ) : (
        <div className={styles.singleColumn}>
          {mainColumn}
          {actionsBar}
        </div>
      )}
    </SimplePage>
  )
}
