import { SectionedTilesList } from '@/components/molecules/SectionedTilesList/SectionedTilesList'
import { SimpleTilesList } from './SimpleTilesList'
import type { SectionsProps } from './types'

type TilesListProps<Item> = Partial<Pick<SectionsProps<Item>, 'items' | 'sections'>> &
  Omit<SectionsProps<Item>, 'items' | 'sections'>

/** A plain list of tiles, or one with titled sections if there are `sections`. */
export function TilesList<Item extends { id: string }>({
  items = [],
  sections = [],
  sectionRefs,
  config,
  ...tiles
}: TilesListProps<Item>) {
  return sections.length > 0 ? (
    <SectionedTilesList {...tiles} {...{ items, sections, sectionRefs, config }} />
  ) : (
    <SimpleTilesList {...tiles} items={items} />
  )
}
