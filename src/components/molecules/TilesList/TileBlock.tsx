import { memo, useRef, type ReactNode } from 'react'
import { TileListItem } from '@/components/molecules/Tile/TileList'
import listStyles from '@/components/molecules/Tile/TileList.module.css'
import { getItemKeys } from '@/helpers/getItemKeys'
import { useNearWindow } from './useNearWindow'

interface TileBlockProps<Item> {
  items: Item[]
  itemRenderer: (item: Item) => ReactNode
  isNearAtFirst: boolean
}

/** The estimated height of a tile, in pixels, until the block has been rendered once. */
const EXPECTED_TILE_HEIGHT = 96

/** Renders tiles only while they are near the viewport, so that long lists are as fast as short ones. */
export function TileBlock<Item extends { id: string }>({
  items,
  itemRenderer,
  isNearAtFirst,
}: TileBlockProps<Item>) {
  const block = useRef<HTMLDivElement>(null)
  const { isNear, lastHeight = items.length * EXPECTED_TILE_HEIGHT } = useNearWindow(block, isNearAtFirst)

  const keys = getItemKeys(items)

  return (
    <div ref={block} className={listStyles.tiles} style={isNear ? undefined : { height: lastHeight }}>
      {isNear &&
        items.map((item, index) => (
          <TileListItem key={keys[index]}>
            <RenderedItem item={item} itemRenderer={itemRenderer} />
          </TileListItem>
        ))}
    </div>
  )
}

interface RenderedItemProps<Item> {
  item: Item
  itemRenderer: (item: Item) => ReactNode
}

/** Memoised, so that tiles don't render again when more are added. */
const RenderedItem = memo(({ item, itemRenderer }: RenderedItemProps<unknown>) => itemRenderer(item)) as <
  Item,
>(
  props: RenderedItemProps<Item>,
) => ReactNode
