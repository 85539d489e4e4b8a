import { generatePath } from 'react-router'
import { toIsoDateString } from '@/helpers/dateTime'
import { isDay } from '@/helpers/readDateTime'
import { pagePaths as orderPaths } from '@/modules/Order/config'
import { pagePaths } from '../../config'

const NO_MENU = 'no-menu'
const NO_DATE = 'no-date'
const NO_FACILITY = 'no-facility'
const NO_MENU_ITEM = 'no-menu-item'

export const namesProduct = (query: URLSearchParams) =>
  Boolean(query.get('id')) && query.get('id') !== NO_MENU_ITEM

/** The path of a menu, to order from or, if `viewable`, to read. */
export const getOrderModuleRedirectionPath = (query: URLSearchParams, viewable = false) =>
  generatePath(viewable ? orderPaths.ViewableMenuRedirection : orderPaths.MenuRedirection, {
    menuId: query.get('menuId') || NO_MENU,
    date: query.get('menuDate') || NO_DATE,
  })

/** Replaces a past day with today. */
function toCurrentDay(text: string | null) {
  const day = text?.slice(0, 10) ?? ''
  if (!isDay(day)) return NO_DATE
  const today = toIsoDateString(new Date())
  return day < today ? today : day
}

export const getProductDetailsRedirectionPath = (target: string, query: URLSearchParams) =>
  generatePath(target === orderPaths.Module ? orderPaths.ProductDetails : orderPaths.MenuProductDetails, {
    facilityId: query.get('facilityId') || NO_FACILITY,
    menuId: query.get('menuId') || NO_MENU,
    date: toCurrentDay(query.get('date')),
    id: query.get('id') || NO_MENU_ITEM,
  })

/** A link to a menu or product of a site. It also works for users without an account. */
export const getRedirectionPathWithSiteIdentifier = (
  module: string,
  siteIdentifier: string,
  geoCode: string,
  values: Record<string, string>,
) =>
  `${generatePath(pagePaths.ModuleRedirect, { geoCode, siteIdentifier, module: module.toLowerCase() })}?${new URLSearchParams(values)}`
