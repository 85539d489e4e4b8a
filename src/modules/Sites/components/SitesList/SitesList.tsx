/*
 * Shows the sites the user may switch to, by handing everything to LocationListPage. The fetched
 * sites pass through isVisibleSite first, so both the list and the map check work on the filtered
 * set. A site picked from the list and one found by its code both end in chooseSite, and the page
 * is locked while that switch runs.
 */
import { useMemo } from 'react'
import { GOOGLE_MAPS_API_KEY } from '@/config/settings'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useAppSelector } from '@/store/hooks'
import { useGetSitesQuery } from '../../api/sitesApi'
import { canEnableUserLocation, DEFAULT_DISPLAY_TYPE, pagePaths } from '../../config'
import { isVisibleSite } from '../../helpers/isVisibleSite'
import { useSiteChoice } from '../../hooks/useSiteChoice'
import { useSiteCode } from '../../hooks/useSiteCode'
import { useSiteTranslation } from '../../hooks/useSiteTranslation'
import LocationListPage from '../LocationListPage/LocationListPage'

export function SitesList() {
  const label = useSiteTranslation('SitesList')
  const { isSSOUser } = useLoginStatus()
  const query = useGetSitesQuery({})
  const sites = query.currentData
  const visited = useAppSelector(state => state.Sites.visited)
  const hasNoSite = useAppSelector(state => Boolean(state.Core.access.shouldSelectSiteContext))
  const { chooseSite, isSwitching } = useSiteChoice()
  // A lookup by code yields only an id and a name, so the location type is added here. Only this
  // route asks for the cache to be invalidated.
  const siteCode = useSiteCode(site => chooseSite({ ...site, locationtype: 'Site' }, true))
  // Stays undefined until the sites have loaded, which also leaves the map off.
  const offered = useMemo(() => sites?.filter(site => isVisibleSite(site, isSSOUser)), [sites, isSSOUser])

  return (
    <LocationListPage
      {...siteCode}
      title={label('Ref: Page title')}
      label={label}
      withNavBar={!hasNoSite}
      hasBackLink={false}
      isLocked={isSwitching}
      query={query}
      sites={offered}
      visited={visited}
      pagePaths={pagePaths}
      onSiteSelection={site => void chooseSite(site)}
      defaultDisplayType={DEFAULT_DISPLAY_TYPE}
      isMapEnabled={
        Boolean(GOOGLE_MAPS_API_KEY) &&
        offered?.some(({ geoCoordinates }) => Boolean(geoCoordinates?.latitude))
      }
      enableUserLocation={canEnableUserLocation().enableUserLocation}
    />
  )
}
