/*
 * Groups sites into titled sections and shows them in portions. The sections are built from all
 * entries, then cut to the current count, and a scroll marker below raises that count while sites
 * are left. Search results form one section of their own instead of being grouped by visits and
 * geography.
 */
import { useMemo, useState } from 'react'
import { InfiniteScroll } from '@/components/molecules/ContentList/InfiniteScroll'
import { SectionedTilesList } from '@/components/molecules/SectionedTilesList/SectionedTilesList'
import type { Label } from '@/helpers/hooks/useLabel'
import type { Geography } from '@/store/types'
import type { SiteListEntry } from '../../helpers/siteEntries'
import { countSites, getSections, takeSites } from '../../helpers/siteSections'
import { SiteTile } from '../SiteTile/SiteTile'

/**
 * Sites in the first portion and in each further one.
 */
const STEP = 25

interface SiteSectionsProps {
  entries: SiteListEntry[]
  visited: { id: string }[]
  geography?: Geography
  isSearchResult: boolean
  label: Label
  hasDetails: boolean
  onSiteSelection: (site: SiteListEntry) => void
}

/** Renders more sites as the user scrolls. */
export function SiteSections(props: SiteSectionsProps) {
  const { entries, visited, geography, isSearchResult, label, hasDetails, onSiteSelection } = props
  // The count is stored with the list it belongs to. After scrolling to 75, a new entries array no
  // longer matches, so the count is 25 again in that same render, without an effect or an extra
  // pass.
  const [scrolledTo, setScrolledTo] = useState({ entries, count: STEP })
  const count = scrolledTo.entries === entries ? scrolledTo.count : STEP
  const sections = useMemo(
    () =>
      isSearchResult
        ? [{ titleKey: 'Search results', sites: entries }]
        : getSections(entries, visited, geography),
    [isSearchResult, entries, visited, geography],
  )
  const shown = takeSites(sections, count)
  // Totals across sections are compared, not entries.length, so the check holds however the
  // entries are spread over the sections. With 60 sites the count goes 25, 50, 75, and the scroll
  // marker disappears at 75.
  const hasMore = countSites(shown) < countSites(sections)
  // Each filter ignores its input and returns the sites already cut for its section. The key on
  // InfiniteScroll remounts it after every step, so a marker that is still in view can report
  // being reached again.
  return (
    <>
      <SectionedTilesList
        items={entries}
        config={{ collapsibleSections: true }}
        sections={shown.map(({ titleKey, sites }) => ({ title: label(titleKey), filter: () => sites }))}
        itemRenderer={site => (
          <SiteTile site={site} hasDetails={hasDetails} onSiteSelection={onSiteSelection} />
        )}
      />
      {hasMore && (
        <InfiniteScroll
          key={count}
          hasMore
          onReached={() => setScrolledTo({ entries, count: count + STEP })}
        />
      )}
    </>
  )
}
