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

/** The path of a menu, in the ordering module or in its read-only side. */
export const getOrderModuleRedirectionPath = (query: URLSearchParams, viewable = false) =>
  generatePath(viewable ? orderPaths.ViewableMenuRedirection : orderPaths.MenuRedirection, {
    menuId: query.get('menuId') || NO_MENU,
    date: query.get('menuDate') || NO_DATE,
  })

/** A day that has passed shows today's menu. */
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

/** A link that opens a site's menu or product for anybody, also without an account. */
export const getRedirectionPathWithSiteIdentifier = (
  module: string,
  siteIdentifier: string,
  geoCode: string,
  values: Record<string, string>,
) =>
  `${generatePath(pagePaths.ModuleRedirect, { geoCode, siteIdentifier, module: module.toLowerCase() })}?${new URLSearchParams(values)}`
