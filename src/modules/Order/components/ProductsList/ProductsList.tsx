/*
 * Loads the menus of the day in the link and shows the products of the one that it names, or an
 * empty list if there is none. The facility is loaded by a separate query and only adds to the
 * page, so the products don't wait for it. The visit is logged once the facility's name is known.
 */
import { useEffect } from 'react'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetFacilitiesListQuery } from '@/modules/Facilities/frontDoor'
import { useGetMenusQuery } from '../../api/menuApi'
import { findMenu } from '../../helpers/findMenu'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import { MenuProducts } from './MenuProducts'

export default function ProductsList() {
  const label = useOrderTranslation('ProductsList')
  const title = label('Ref: Page title')
  const { facilityId, menuId, date } = usePathParams<'facilityId' | 'menuId' | 'date'>()
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  const query = useGetMenusQuery({ siteId, menuDate: date })
  // The products are shown even if their facility fails to load.
  const { currentData: site } = useGetFacilitiesListQuery({ siteId, useErrorBoundary: 'reportOnly' })
  const facility = site?.facilities.find(({ id }) => id === facilityId)

  const facilityName = facility?.title
  const { logUserSteps } = useUserStepsInsightsLogging()
  // On the first renders the name may still be missing; the effect runs again when it arrives. If
  // the facility isn't found, nothing is logged.
  useEffect(() => {
    if (facilityName) logUserSteps({ event: UserSteps.ProductList, facilityId, facilityName })
  }, [logUserSteps, facilityId, facilityName])

  return (
    <QueryPage query={query} title={title}>
      {menus => {
        const menu = findMenu(menus, facilityId, menuId)
        // The key mounts the products anew for another menu, so that one menu's choice of filters
        // isn't carried over to the next.
        return menu ? (
          <MenuProducts key={menu.id} menu={menu} date={date} facility={facility} />
        ) : (
          <ListPage title={title} items={[]} />
        )
      }}
    </QueryPage>
  )
}
