import { useEffect } from 'react'
import { Navigate } from 'react-router'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import {
  UserSteps,
  useUserStepsInsightsLogging,
} from '@/helpers/hooks/useUserStepsInsightsLogging/useUserStepsInsightsLogging'
import { usePathParams } from '@/helpers/routing/RouteSwitch'
import { isAwaited } from '@/helpers/screenQuery'
import { useAppSelector } from '@/store/hooks'
import { getStoredDay, isComingDay, storeDay } from '../../helpers/menuSelector.helper'
import { getFacilityMenuPath, getMenuType, getRootPath, isOnMenuSide } from '../../helpers/order.helper'
import { useFacilityMenuList } from '../../hooks/useFacilityMenuList'
import { MenuType } from '../../types/menuSelector.types'

/** Redirects a link to the menu that it names, or to the list of the day's menus if there is no such menu. */
export default function MenuRedirection({ isMenuEntry }: { isMenuEntry: boolean }) {
  const { menuId, date } = usePathParams<'menuId' | 'date'>()
  const linkDay = isComingDay(date) ? date : undefined
  const day = linkDay ?? getStoredDay()
  const query = useFacilityMenuList(day)
  const isMenuSide = useAppSelector(({ Core: { services } }) =>
    isOnMenuSide(services.list, getMenuType(services.list, isMenuEntry) === MenuType.NonOrderable),
  )

  useEffect(() => {
    if (linkDay) storeDay(linkDay)
  }, [linkDay])

  const menu = query.currentData?.find(item => item.menu.id === menuId)?.menu
  const isFound = menu !== undefined
  const { logUserSteps } = useUserStepsInsightsLogging()
  useEffect(() => {
    // Without a menu the user gets to the list, which logs this step itself.
    if (isFound) logUserSteps({ event: UserSteps.MenuList })
  }, [isFound, logUserSteps])

  if (isAwaited(query)) return <LoadingPage />
  const path = menu ? getFacilityMenuPath(menu.id, menu.facilityId, day, isMenuSide) : getRootPath(isMenuSide)
  return <Navigate to={path} replace />
}
