/*
 * Page on which a user picks a site, fed by its parent with sites, query state and callbacks.
 * Sites and the user's position become entries, which ListPage filters by the search text and
 * hands to renderSites, where they turn into a map, a help text or sections of tiles. The view and
 * the search text live here, above all of these, so they outlast a switch between list and map.
 * Props that the page does not use itself go on to SiteCodeActions as a group.
 */
import { useMemo, useState } from 'react'
import { AccountStartIllustration } from '@/assets/illustrations/AccountStartIllustration'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { SectionHeaderSkeleton } from '@/components/molecules/SectionedTilesList/SectionHeaderSkeleton'
import { TilePlaceholders } from '@/components/molecules/Tile/TilePlaceholders'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { SimplePage } from '@/components/templates/SimplePage/SimplePage'
import { LOCATION_LIST_TYPE, type LocationListType } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import type { ScreenQuery } from '@/helpers/screenQuery'
import { type SiteListEntry, toEntries } from '../../helpers/siteEntries'
import { useCurrentGeography } from '../../hooks/useCurrentGeography'
import { useGeoLocation } from '../../hooks/useGeoLocation'
import type { Site } from '../../types/sitesState'
import { ListMapToggle } from './ListMapToggle'
import { MapWithMarkerDetails } from './MapWithMarkerDetails'
import { NoSitesHelp } from './NoSitesHelp'
import { SiteCodeActions, type SiteCodeActionsProps } from './SiteCodeActions'
import { SiteSections } from './SiteSections'

/**
 * Compared with all entries, not with the search results, so the field does not vanish while
 * typing: 4 sites show no search, 5 do, even if just one matches.
 */
const MIN_SITES_FOR_SEARCH = 5

/**
 * shouldScan is left out because the page derives it from sites.
 */
interface LocationListPageProps extends Omit<SiteCodeActionsProps, 'shouldScan'> {
  title: string
  label: Label
  withNavBar?: boolean
  hideAllWidgets?: boolean
  hasBackLink?: boolean
  /** The query of `sites`, if the page should show that it is loading or has failed. */
  query?: ScreenQuery
  /** Undefined until they have loaded. */
  sites: Site[] | undefined
  /** The sites visited last, newest first. */
  visited?: { id: string }[]
  /** Shows the loading page instead of the list, and keeps the search text. */
  isLocked?: boolean
  onSiteSelection: (site: SiteListEntry) => void
  defaultDisplayType?: LocationListType
  isMapEnabled?: boolean
  enableUserLocation?: boolean
  /** Whether a site has a page with its details. */
  hasDetails?: boolean
  pagePaths: { SiteDetails: string }
}

/**
 * One shared array instead of a new [] as default: SiteSections has visited among its memo
 * dependencies, and a fresh array on each render would rebuild the sections every time.
 */
const noSites: never[] = []

/** Lets the user choose a site from a list or a map, or by its code. */
export default function LocationListPage({
  title,
  label,
  withNavBar = true,
  hideAllWidgets,
  hasBackLink,
  query,
  sites,
  visited = noSites,
  isLocked = false,
  onSiteSelection,
  defaultDisplayType = LOCATION_LIST_TYPE.LIST,
  isMapEnabled = false,
  enableUserLocation = true,
  hasDetails = true,
  pagePaths,
  ...codeActions
}: LocationListPageProps) {
  // The default counts for the first render; a later change of defaultDisplayType does not move
  // the view.
  const [view, setView] = useState(defaultDisplayType)
  const [searchText, setSearchText] = useState('')
  const geography = useCurrentGeography()
  const { geoLocation, isGeoLoading } = useGeoLocation({
    getUserLocationOnComponentMount: enableUserLocation,
  })
  // Memoised to keep the same array while sites and position are unchanged. SiteSections
  // recognises a new list by array identity, so needless new arrays could throw away the scroll
  // progress. Sites that have not loaded yield an empty list.
  const entries = useMemo(() => toEntries(sites ?? noSites, geoLocation), [sites, geoLocation])
  const isMap = view === LOCATION_LIST_TYPE.MAP
  // The map has no search field, yet searchText stays in state and applies again once the user
  // returns to the list.
  const isSearchable = !isMap && entries.length >= MIN_SITES_FOR_SEARCH

  // The map is checked first, so without any sites it still appears with its default place, while
  // the list shows the help text instead.
  function renderSites(found: SiteListEntry[]) {
    if (isMap) {
      return (
        <MapWithMarkerDetails
          sites={found}
          geolocation={geoLocation}
          label={label}
          detailsPath={pagePaths.SiteDetails}
        />
      )
    }
    if (found.length === 0) return <NoSitesHelp label={label} geography={geography} />
    // Leftover search text does not count when search is not offered: if a reload leaves 4 of 6
    // sites, the normal sections return although searchText is still set.
    return (
      <SiteSections
        entries={found}
        visited={visited}
        geography={geography}
        isSearchResult={isSearchable && searchText !== ''}
        label={label}
        hasDetails={hasDetails}
        onSiteSelection={onSiteSelection}
      />
    )
  }
  const frame = { title, withNavBar, hideAllWidgets, hasBackLink }
  // This return must stay below the hooks, which have to run on every render. The page itself
  // stays mounted while locked, but SiteCodeActions does not, so an open code dialog is gone after
  // unlocking.
  if (isLocked)
    return (
      <SimplePage {...frame}>
        <LoadingPage />
      </SimplePage>
    )
  // The scan condition is strict on purpose of the data: sites?.length === 0 is true for a loaded
  // empty list and false for undefined, so a slow or failed load does not start the scanner.
  return (
    <ListPage
      {...frame}
      query={query}
      placeholders={
        <div>
          <SectionHeaderSkeleton isCollapsible />
          <TilePlaceholders withoutActions />
        </div>
      }
      items={entries}
      config={{ disableInfiniteScroll: true }}
      search={
        isSearchable
          ? {
              searchableKeys: ['name', 'strAddress'],
              searchString: searchText,
              handleSearchChange: setSearchText,
            }
          : undefined
      }
      listTopContent={
        isMapEnabled && (
          <ListMapToggle view={view} onChange={setView} label={label} isGeoLoading={isGeoLoading} />
        )
      }
      customListRenderer={renderSites}
      noResults={{ title: label("Ref: We didn't find the site.") }}
      illustration={<AccountStartIllustration />}
      actions={<SiteCodeActions {...codeActions} label={label} shouldScan={sites?.length === 0} />}
    />
  )
}
