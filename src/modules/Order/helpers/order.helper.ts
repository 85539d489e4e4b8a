import { generatePath } from 'react-router'
import { toLocale } from '@/helpers/dateTime'
import { formatPrice } from '@/helpers/formatPrice'
import { hasNavigationEnabled } from '@/helpers/serviceNavigation'
import { SERVICE } from '@/modules/config/services'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { pagePaths } from '../config'
import { MenuType } from '../types/menuSelector.types'

/** "€8.50"; in a currency that nobody knows the plain amount, "8.50". */
export function getPrice(
  value: number | null | undefined,
  languageCode: string | undefined,
  currencyIsoCode: string | null | undefined,
) {
  if (typeof value !== 'number') return ''
  const plain = { minimumFractionDigits: 2, maximumFractionDigits: 2 }
  return (
    formatPrice(value, currencyIsoCode, languageCode) ?? value.toLocaleString(toLocale(languageCode), plain)
  )
}

/** What the site lets its users do with its menus, seen from the read-only side or not. */
export function getMenuType(services: AvailableService[], isMenuEntry: boolean): MenuType {
  if (!hasNavigationEnabled(services, SERVICE.FOOD_MENU)) return MenuType.All
  const isOrderable = hasNavigationEnabled(services, SERVICE.FOOD_ORDER) && !isMenuEntry
  return isOrderable ? MenuType.Orderable : MenuType.NonOrderable
}

/** Whether a path goes to the read-only side: as wanted, unless the site has only the other one. */
export function isOnMenuSide(services: AvailableService[], isWanted: boolean) {
  const hasService = (service: string) => services.some(({ name }) => name === service)
  if (isWanted) return hasService(SERVICE.FOOD_MENU) || !hasService(SERVICE.FOOD_ORDER)
  return hasService(SERVICE.FOOD_MENU) && !hasService(SERVICE.FOOD_ORDER)
}

export const getRootPath = (isMenuEntry: boolean) => (isMenuEntry ? pagePaths.MenuModule : pagePaths.Module)

export const getFacilityMenuPath = (menuId: string, facilityId: string, date: string, isMenuEntry: boolean) =>
  generatePath(isMenuEntry ? pagePaths.MenuProductsList : pagePaths.ProductsList, {
    facilityId,
    menuId,
    date,
  })
