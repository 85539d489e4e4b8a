import { useEffect } from 'react'
import { Navigate } from 'react-router'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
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

/** Follows a link to a day's menu; where there is no such menu, all those of the day are shown. */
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
    // Otherwise the list tells of itself.
    if (isFound) logUserSteps({ event: UserSteps.MenuList })
  }, [isFound, logUserSteps])

  if (isAwaited(query)) return <LoadingPage />
  const path = menu ? getFacilityMenuPath(menu.id, menu.facilityId, day, isMenuSide) : getRootPath(isMenuSide)
  return <Navigate to={path} replace />
}
