import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Menus'
export const cacheVersion = '0.5'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  ProductsList: `${modulePath}/:facilityId/products`,
  ProductDetails: `${modulePath}/:facilityId/:id/:date`,
}

/** The prefix of the storage keys for a menu's filters. */
export const selectedProductListFiltersCacheKey = `${moduleId}_productList_filters`
