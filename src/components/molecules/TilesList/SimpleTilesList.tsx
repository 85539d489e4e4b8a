import { TileListFrame } from '@/components/molecules/Tile/TileList'
import { TileBlock } from './TileBlock'
import type { TilesProps } from './types'

interface SimpleTilesListProps<Item> extends TilesProps<Item> {
  items: Item[]
  className?: string | undefined
  /** False for a list that starts far below the viewport. It is rendered when the user scrolls near it. */
  isNearAtFirst?: boolean
}

/** An even number, so that a block fills its rows also in two columns. */
const BLOCK_SIZE = 50

export function SimpleTilesList<Item extends { id: string }>({
  items,
  itemRenderer,
  twoTilesColumns,
  tileVariant,
  className,
  isNearAtFirst = true,
}: SimpleTilesListProps<Item>) {
  const blocks = Array.from({ length: Math.ceil(items.length / BLOCK_SIZE) }, (_, index) =>
    items.slice(index * BLOCK_SIZE, (index + 1) * BLOCK_SIZE),
  )
  return (
    <TileListFrame variant={tileVariant} twoTilesColumn={twoTilesColumns} className={className}>
      {blocks.map((block, index) => (
        <TileBlock
          key={index}
          items={block}
          itemRenderer={itemRenderer}
          isNearAtFirst={isNearAtFirst && index === 0}
        />
      ))}
    </TileListFrame>
  )
}
