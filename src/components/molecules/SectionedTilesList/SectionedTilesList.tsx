import type { SectionsProps } from '@/components/molecules/TilesList/types'
import { TilesListSection } from './TilesListSection'
import { useOpenSections } from './useOpenSections'

/** The number of sections to render at once. They fill a phone's screen, as each has a title and at least one tile. */
const SECTIONS_NEAR_AT_FIRST = 5

/** Tiles in titled sections. Sections without items are left out. */
export function SectionedTilesList<Item extends { id: string }>({
  items,
  sections,
  sectionRefs,
  config = {},
  className,
  ...tiles
}: SectionsProps<Item>) {
  const { isOpen, toggle } = useOpenSections(sections, config.singleExpandedSection)

  return (
    <ul className={className} data-cy="tiles-list">
      {sections.map((section, position) => (
        <TilesListSection
          key={position}
          sectionKey={String(position)}
          section={section}
          items={items}
          allItems={items}
          config={config}
          tiles={tiles}
          isOpen={isOpen(position)}
          isLast={position === sections.length - 1}
          isNearAtFirst={position < SECTIONS_NEAR_AT_FIRST}
          titleRef={title => {
            if (sectionRefs) sectionRefs.current[position] = title
          }}
          onToggle={() => {
            toggle(position)
            if (!isOpen(position)) section.onExpand?.()
          }}
        />
      ))}
    </ul>
  )
}
