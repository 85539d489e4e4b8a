import { memo, type ReactNode } from 'react'
import { TileList } from '@/components/molecules/Tile/TileList'
import type { TilesProps } from './types'

interface SimpleTilesListProps<Item> extends TilesProps<Item> {
  items: Item[]
  className?: string | undefined
}

export const SimpleTilesList = <Item extends { id: string }>({
  items,
  itemRenderer,
  twoTilesColumns,
  tileVariant,
  className,
}: SimpleTilesListProps<Item>) => (
  <TileList variant={tileVariant} twoTilesColumn={twoTilesColumns} className={className}>
    {items.map(item => (
      <RenderedItem key={item.id} item={item} itemRenderer={itemRenderer} />
    ))}
  </TileList>
)

/** Tiles that are already drawn stay as they are when further ones join them. */
const RenderedItem = memo(function RenderedItem<Item>(props: {
  item: Item
  itemRenderer: (item: Item) => ReactNode
}) {
  return props.itemRenderer(props.item)
}) as <Item>(props: { item: Item; itemRenderer: (item: Item) => ReactNode }) => ReactNode
