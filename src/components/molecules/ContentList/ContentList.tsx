import { startTransition, useRef, useState, type ReactNode } from 'react'
import { InfoMessage, type InfoMessageProps } from '@/components/molecules/InfoMessage/InfoMessage'
import { TilesList } from '@/components/molecules/TilesList/TilesList'
import type { SectionsProps } from '@/components/molecules/TilesList/types'
import { useResultAnnouncement } from '@/helpers/hooks/useResultAnnouncement'
import { partId } from '@/helpers/partId'
import styles from './ContentList.module.css'
import { InfiniteScroll } from './InfiniteScroll'

interface ContentListProps<Item> extends Partial<SectionsProps<Item>> {
  items: Item[]
  /** Renders the visible items instead of `itemRenderer`. */
  customListRenderer?: ((items: Item[]) => ReactNode) | undefined
  isLoading?: boolean | undefined
  /** Called each time the user scrolls near the end. */
  onLoadMore?: () => void
  noResults?: InfoMessageProps
  noResultsClasses?: string | undefined
  'data-testid'?: string | undefined
}

const BATCH_SIZE = 25

/** Renders a first batch of the items, and a further one each time the user scrolls near the end. */
export function ContentList<Item extends { id: string }>({
  items,
  itemRenderer,
  customListRenderer,
  config = {},
  isLoading = false,
  onLoadMore,
  noResults,
  noResultsClasses = styles.noResults,
  'data-testid': testId,
  ...tiles
}: ContentListProps<Item>) {
  const { disableInfiniteScroll = false, displayedItemsNum = BATCH_SIZE } = config
  const firstNum = disableInfiniteScroll ? 0 : displayedItemsNum
  const [shownNum, setShownNum] = useShownNumber(firstNum, items.length)
  const list = useRef<HTMLDivElement>(null)
  const lastBatch = useRef({ size: BATCH_SIZE, listHeight: 0 })
  useResultAnnouncement(isLoading ? undefined : items.length, noResults?.title)
  if (isLoading) return null

  const shownItems = shownNum === 0 ? items : items.slice(0, shownNum)
  if (!customListRenderer && (shownItems.length === 0 || !itemRenderer))
    return (
      <div className={noResultsClasses}>
        <InfoMessage
          iconClasses={styles.emptyIcon}
          {...noResults}
          data-testid={partId(testId, 'tile-list')}
        />
      </div>
    )

  const isEndReached = disableInfiniteScroll || items.length === 0 || shownNum > shownItems.length
  const showMore = () => {
    const listHeight = list.current?.offsetHeight ?? 0
    // Items of collapsed sections add no height. The batches then double in size, so that the next section soon
    // follows.
    const size = listHeight === lastBatch.current.listHeight ? lastBatch.current.size * 2 : BATCH_SIZE
    lastBatch.current = { size, listHeight }
    if (shownNum > 0) startTransition(() => setShownNum(shownNum + size))
    onLoadMore?.()
  }

  return (
    <div ref={list} className={styles.list} data-testid={testId}>
      {customListRenderer?.(shownItems)}
      {!customListRenderer && itemRenderer && (
        <TilesList {...tiles} items={shownItems} itemRenderer={itemRenderer} config={config} />
      )}
      {!isEndReached && (
        // The new key restarts the observer after each batch.
        <InfiniteScroll key={shownItems.length} onReached={showMore} hasMore={shownNum > 0} />
      )}
    </div>
  )
}

/** Returns to the first batch when the length of the list changes. */
function useShownNumber(firstNum: number, itemNum: number) {
  const [shownNum, setShownNum] = useState(firstNum)
  const [last, setLast] = useState({ firstNum, itemNum })
  if (last.firstNum !== firstNum || last.itemNum !== itemNum) {
    setLast({ firstNum, itemNum })
    setShownNum(firstNum)
  }
  return [shownNum, setShownNum] as const
}
