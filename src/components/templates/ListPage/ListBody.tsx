/*
 * Decides which of four things a list page shows: items, skeletons, a failure message or an empty
 * state. The state of the query is read first, and its result then overrides the props that go to
 * `ContentList`. A failure wins over the items and over the empty state, while waiting adds
 * skeletons next to a list that is marked as loading.
 */
import type { ComponentProps, ReactNode } from 'react'
import { WarningOutlinedIcon } from '@/assets/icons/legacy/WarningOutlinedIcon'
import { Search24Icon } from '@/assets/icons/line/Search24Icon'
import type { FilterableItem } from '@/components/atoms/Filters/types'
import { ContentList } from '@/components/molecules/ContentList/ContentList'
import { getNotLoadedMessage } from '@/components/molecules/DataNotLoaded/getNotLoadedMessage'
import { SectionHeaderSkeleton } from '@/components/molecules/SectionedTilesList/SectionHeaderSkeleton'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { useLabel } from '@/helpers/hooks/useLabel'
import { hasFailed, isAwaited, type ScreenQuery } from '@/helpers/screenQuery'

interface ListBodyProps<Item extends FilterableItem> extends ComponentProps<typeof ContentList<Item>> {
  query: ScreenQuery | undefined
  placeholders: ReactNode
  errorWithFetchingData: boolean
}

/** The items of a list page, or else its skeletons, error message or empty state. */
export function ListBody<Item extends FilterableItem>({
  query,
  placeholders,
  errorWithFetchingData,
  noResults,
  isLoading,
  ...list
}: ListBodyProps<Item>) {
  const label = useLabel()
  // These are only read here for the skeletons. They stay in `list`, so `ContentList` receives
  // them as well.
  const { tileVariant, twoTilesColumns, sections, config } = list

  // Without a query this is undefined and `isWaiting` is false, so a page that loads its items in
  // another way depends on `isLoading` and `errorWithFetchingData` alone.
  const failure = query && hasFailed(query) && getNotLoadedMessage(label, query.refetch)
  const isWaiting = query !== undefined && isAwaited(query)
  // The page's `noResults` replaces the defaults field by field: `{ title: 'Nothing cooked' }`
  // changes the title and keeps the search icon. It is ignored after a loading error, which must
  // not read as an empty result.
  const emptyMessage = errorWithFetchingData
    ? { icon: <WarningOutlinedIcon aria-hidden />, title: label('Something went wrong, data not loaded') }
    : {
        icon: <Search24Icon aria-hidden />,
        title: label('Your selection did not return any result.'),
        ...noResults,
      }
  return (
    <>
      {isWaiting && (
        <div>
          {sections && <SectionHeaderSkeleton isCollapsible={config?.collapsibleSections} />}
          {placeholders ?? (
            <TilePlaceholders withoutActions variant={tileVariant} twoTilesColumn={twoTilesColumns} />
          )}
        </div>
      )}
      {/* Mounted even while it shows nothing, so that it keeps the number of items that the user has scrolled to. */}
      <ContentList
        {...list}
        {...(failure && { items: [], customListRenderer: undefined })}
        isLoading={!failure && (isLoading || isWaiting)}
        noResults={failure || emptyMessage}
      />
    </>
  )
}
