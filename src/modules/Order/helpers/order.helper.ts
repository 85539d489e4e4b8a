import { generatePath } from 'react-router'
import { toLocale } from '@/helpers/dateTime'
import { formatPrice } from '@/helpers/formatPrice'
import { hasNavigationEnabled } from '@/helpers/serviceNavigation'
import { SERVICE } from '@/modules/config/services'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { pagePaths } from '../config'
import { MenuType } from '../types/menuSelector.types'

/** "€8.50", or just "8.50" if the currency is unknown. */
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

/** Whether the site's menus can be ordered from. On the read-only pages (`isMenuEntry`) they never can. */
export function getMenuType(services: AvailableService[], isMenuEntry: boolean): MenuType {
  if (!hasNavigationEnabled(services, SERVICE.FOOD_MENU)) return MenuType.All
  const isOrderable = hasNavigationEnabled(services, SERVICE.FOOD_ORDER) && !isMenuEntry
  return isOrderable ? MenuType.Orderable : MenuType.NonOrderable
}

/** Whether to link to the read-only pages: as wanted, unless the site has only the others. */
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
