/*
 * Loads the menus of the day in the link and looks up the link's menu and product in them. The
 * outcome is a redirect to the menu's products or the product page, which is told whether the menu
 * was found.
 */
import { useEffect } from 'react'
import { Navigate } from 'react-router'
import { QueryPage } from '@/components/templates/QueryPage/QueryPage'
import { toIsoDateString } from '@/helpers/dateTime'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useGetMenusQuery } from '../../api/menuApi'
import { findMenu } from '../../helpers/findMenu'
import { getMenuItemById } from '../../helpers/getMenuItemById'
import { getFacilityMenuPath } from '../../helpers/order.helper'
import { useOrderTranslation } from '../../hooks/useOrderTranslation'
import { ProductPage } from './ProductPage'

/** Redirects to the menu's products if the menu no longer contains this one. */
export default function ProductDetails({ isMenuEntry }: { isMenuEntry: boolean }) {
  const label = useOrderTranslation('ProductDetails')
  const { facilityId, menuId, date, id } = usePathParams<'facilityId' | 'menuId' | 'date' | 'id'>()
  const siteId = useSite({ throwWhenNoActiveSite: true })?.id ?? ''
  const query = useGetMenusQuery({ siteId, menuDate: date })

  const { logUserSteps } = useUserStepsInsightsLogging()
  useEffect(() => logUserSteps({ event: UserSteps.ProductDetails, facilityId }), [logUserSteps, facilityId])

  return (
    <QueryPage query={query} title={label('Ref: Page title')}>
      {menus => {
        const menu = findMenu(menus, facilityId, menuId)
        // A menu without a date counts as today's, so it matches only a link whose date is today.
        const isOfThatDay = (menu?.date || toIsoDateString(new Date())) === date
        // Only this menu is searched here: the same product in another menu doesn't prevent the
        // redirect.
        if (menu && isOfThatDay && !getMenuItemById(id, [menu]))
          return <Navigate to={getFacilityMenuPath(menuId, facilityId, date, isMenuEntry)} replace />
        // All the menus are searched here, so a product can still give its name and illustration
        // when the link's menu isn't found.
        return <ProductPage product={getMenuItemById(id, menus)} isOnMenu={menu !== undefined} />
      }}
    </QueryPage>
  )
}
