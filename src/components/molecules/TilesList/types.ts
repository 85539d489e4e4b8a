import type { ReactNode } from 'react'
import type { SectionRefs } from '@/components/atoms/Filters/filterProps'
import type { TileVariant } from '@/components/molecules/Tile/types'

export interface ListSection<Item> {
  /** Left out if empty. */
  title: string
  icon?: ReactNode
  /** Selects and sorts the section's items. Called with all items, or with those of the parent section. */
  filter: (items: Item[]) => Item[]
  sections?: ListSection<Item>[]
  beforeItems?: ReactNode
  afterItems?: ReactNode
  isCollapsedByDefault?: boolean
  onExpand?: () => void
}

export interface ListConfig {
  disableInfiniteScroll?: boolean
  /** How many items show at first; 0 shows all and leaves further pages to `onLoadMore`. */
  displayedItemsNum?: number
  /** Allows users to open and close the sections. If false, they are always open and their titles are not sticky. */
  collapsibleSections?: boolean
  singleExpandedSection?: boolean
  displaySectionItemNumber?: boolean
}

export interface TilesProps<Item> {
  itemRenderer: (item: Item) => ReactNode
  twoTilesColumns?: boolean | undefined
  tileVariant?: TileVariant | undefined
}

export interface SectionsProps<Item> extends TilesProps<Item> {
  items: Item[]
  sections: ListSection<Item>[]
  /** Filled with the elements of the sections' titles, by index. */
  sectionRefs?: SectionRefs | undefined
  config?: ListConfig | undefined
  className?: string | undefined
}
