import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Order'
export const cacheVersion = '0.2'
export const modulePath = getModulePath(moduleId)
/** The root of menus that can be viewed but not ordered from. */
export const menuModulePath = getModulePath('Menu')

/** Begin addresses that only lead on to a menu. */
export const orderMenuPrefix = `${modulePath}/menus/`
export const redirectMenuPrefix = `${modulePath}/redirect/`
const viewableRedirectMenuPrefix = `${menuModulePath}/redirect/`

/** In the order in which the module's routes try them. */
export const pagePaths = {
  Module: modulePath,
  MenuModule: menuModulePath,
  MenuRedirection: `${redirectMenuPrefix}:menuId/:date`,
  ViewableMenuRedirection: `${viewableRedirectMenuPrefix}:menuId/:date`,
  ProductsList: `${modulePath}/:facilityId/:menuId/:date/products`,
  MenuProductsList: `${menuModulePath}/:facilityId/:menuId/:date/products`,
  ProductDetails: `${modulePath}/product/:facilityId/:menuId/:date/:id`,
  MenuProductDetails: `${menuModulePath}/product/:facilityId/:menuId/:date/:id`,
  OrderHistory: `${modulePath}/history`,
}

/** What begins the keys under which the device keeps the user's choices and visits. */
export const selectedMenuFiltersCacheKey = `${moduleId}_menuSelector_filters`
export const selectedProductListFiltersCacheKey = `${moduleId}_productList_filters`
export const menuVisitCacheKey = 'menu_visits'
