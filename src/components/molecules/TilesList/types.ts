import type { ReactNode } from 'react'
import type { SectionRefs } from '@/components/atoms/Filters/filterProps'
import type { TileVariant } from '@/components/molecules/Tile/types'

export interface ListSection<Item> {
  /** An empty one is not drawn. */
  title: string
  icon?: ReactNode
  /** The items of this section, in the order to show them, out of all or out of those of its parent. */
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
  /** With marks that open and close a section; false gives plain titles, always open. */
  collapsibleSections?: boolean
  singleExpandedSection?: boolean
  displaySectionItemNumber?: boolean
}

/** How items are drawn, whatever their order. */
export interface TilesProps<Item> {
  itemRenderer: (item: Item) => ReactNode
  twoTilesColumns?: boolean | undefined
  tileVariant?: TileVariant | undefined
}

export interface SectionsProps<Item> extends TilesProps<Item> {
  items: Item[]
  sections: ListSection<Item>[]
  /** Filled with the sections' titles, by position. */
  sectionRefs?: SectionRefs | undefined
  config?: ListConfig | undefined
  className?: string | undefined
}
