/*
 * Draws one section and, by calling itself, its sub-sections. The section's filter picks its items
 * first; with none left, nothing is drawn. Otherwise the items go either to the sub-sections,
 * which filter them further, or straight into a tile list between `beforeItems` and `afterItems`.
 * The open state comes from the caller, and config and tile props are passed down unchanged.
 */
import { useMemo, type Ref } from 'react'
import { SimpleTilesList } from '@/components/molecules/TilesList/SimpleTilesList'
import type { ListConfig, ListSection, TilesProps } from '@/components/molecules/TilesList/types'
import { SectionHeader } from './SectionHeader'
import styles from './SectionedTilesList.module.css'

interface TilesListSectionProps<Item> {
  sectionKey: string
  section: ListSection<Item>
  /** The items that the section filters: all, or those of its parent. */
  items: Item[]
  /**
   * Passed down unfiltered through all levels, to decide which sub-sections exist.
   */
  allItems: Item[]
  config: ListConfig
  tiles: TilesProps<Item>
  isOpen: boolean
  /**
   * Adds space at the end of the list while the section's content is shown.
   */
  isLast?: boolean
  isNearAtFirst?: boolean
  /** Undefined for sub-sections, which are always open. */
  titleRef?: Ref<HTMLElement>
  onToggle?: () => void
}

export function TilesListSection<Item extends { id: string }>(props: TilesListSectionProps<Item>) {
  const {
    sectionKey,
    section,
    items,
    allItems,
    config,
    tiles,
    isOpen,
    isLast,
    isNearAtFirst,
    titleRef,
    onToggle,
  } = props
  // The filter runs again when the section object or the items array is a new one. This hook has
  // to stay above the early return, as React needs the same hooks in each render.
  const sectionItems = useMemo(() => section.filter(items), [section, items])
  if (sectionItems.length === 0) return null

  // Sub-sections without a match among all items are dropped before they are numbered, so if the
  // first of two is empty, the second gets position 0. No remaining sub-section means that the
  // tiles are drawn directly.
  const subSections = section.sections?.filter(subSection => subSection.filter(allItems).length > 0) ?? []
  // Without a title there is no header to open the section with.
  const isContentShown = isOpen || !section.title || config.collapsibleSections === false

  return (
    <li className={section.title ? undefined : styles.untitled}>
      {section.title && (
        <SectionHeader
          sectionKey={sectionKey}
          title={section.title}
          icon={section.icon}
          itemNumber={config.displaySectionItemNumber ? sectionItems.length : undefined}
          isCollapsible={config.collapsibleSections}
          isOpen={isOpen}
          titleRef={titleRef}
          onToggle={onToggle}
        />
      )}
      {isContentShown && subSections.length > 0 && (
        <ul>
          {subSections.map((subSection, position) => (
            <TilesListSection
              key={position}
              sectionKey={`${sectionKey}-${position}`}
              section={subSection}
              items={sectionItems}
              allItems={allItems}
              config={config}
              tiles={tiles}
              isOpen
            />
          ))}
        </ul>
      )}
      {isContentShown && subSections.length === 0 && (
        <>
          {section.beforeItems}
          <SimpleTilesList {...tiles} items={sectionItems} isNearAtFirst={isNearAtFirst} />
          {section.afterItems}
        </>
      )}
      {isContentShown && isLast && <div className={styles.endSpace} />}
    </li>
  )
}
