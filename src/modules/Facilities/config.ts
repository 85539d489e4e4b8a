/*
 * Names the module and derives its paths, which routes and links share.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Facilities'
export const cacheVersion = '1.1'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  FacilityDetails: `${modulePath}/:id/details`,
}
