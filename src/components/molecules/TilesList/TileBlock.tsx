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

/** About the height of a tile, until the block has been drawn once. */
const EXPECTED_TILE_HEIGHT = 96

/** Tiles that are drawn only while they are near the window, so that a long list costs no more than a short one. */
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

/** Tiles that are drawn already stay as they are when further ones join them. */
const RenderedItem = memo(({ item, itemRenderer }: RenderedItemProps<unknown>) => itemRenderer(item)) as <
  Item,
>(
  props: RenderedItemProps<Item>,
) => ReactNode
