import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Order'
export const cacheVersion = '0.2'
export const modulePath = getModulePath(moduleId)
/** The root of menus that can be viewed but not ordered from. */
export const menuModulePath = getModulePath('Menu')

/** The beginnings of paths that only redirect to a menu. */
export const orderMenuPrefix = `${modulePath}/menus/`
export const redirectMenuPrefix = `${modulePath}/redirect/`
const viewableRedirectMenuPrefix = `${menuModulePath}/redirect/`

/** In the order of the module's routes. */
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

/** The prefixes of the storage keys for the user's choices and visits. */
export const selectedMenuFiltersCacheKey = `${moduleId}_menuSelector_filters`
export const selectedProductListFiltersCacheKey = `${moduleId}_productList_filters`
export const menuVisitCacheKey = 'menu_visits'
