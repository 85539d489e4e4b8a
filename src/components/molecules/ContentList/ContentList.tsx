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
  /** Draws the shown items itself. */
  customListRenderer?: ((items: Item[]) => ReactNode) | undefined
  isLoading?: boolean | undefined
  /** Asks for further items, each time the user comes to the end. */
  onLoadMore?: () => void
  noResults?: InfoMessageProps
  noResultsClasses?: string | undefined
  'data-testid'?: string | undefined
}

const STEP = 25

/** Shows a step of the items, and a further one each time the user comes near the end. */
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
  const { disableInfiniteScroll = false, displayedItemsNum = STEP } = config
  const firstStep = disableInfiniteScroll ? 0 : displayedItemsNum
  const [shownNum, setShownNum] = useShownNumber(firstStep, items.length)
  const list = useRef<HTMLDivElement>(null)
  const lastStep = useRef({ size: STEP, listHeight: 0 })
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
    // Items of a folded section don't make the list longer; the next section must not wait for them step by step.
    const size = listHeight === lastStep.current.listHeight ? lastStep.current.size * 2 : STEP
    lastStep.current = { size, listHeight }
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
        // Looks for the end anew once it has moved.
        <InfiniteScroll key={shownItems.length} onReached={showMore} hasMore={shownNum > 0} />
      )}
    </div>
  )
}

/** Starts again at the first step whenever another list, by its length, is shown. */
function useShownNumber(firstStep: number, itemNum: number) {
  const [shownNum, setShownNum] = useState(firstStep)
  const [last, setLast] = useState({ firstStep, itemNum })
  if (last.firstStep !== firstStep || last.itemNum !== itemNum) {
    setLast({ firstStep, itemNum })
    setShownNum(firstStep)
  }
  return [shownNum, setShownNum] as const
}
