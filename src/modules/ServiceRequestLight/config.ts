/*
 * Holds the module's id and the paths of its pages, which are all built on one base path.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'ServiceRequestLight'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Create: `${modulePath}/create`,
  Summary: `${modulePath}/summary`,
  Details: `${modulePath}/:id/details`,
  Tutorials: `${modulePath}/tutorials`,
}
