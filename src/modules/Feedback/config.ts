/*
 * Derives the paths of the feedback pages from the module's id, for routes and redirects alike.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Feedback'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Create: `${modulePath}/create`,
  Success: `${modulePath}/success`,
  Failure: `${modulePath}/failure`,
}
