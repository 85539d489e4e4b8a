/*
 * Derives the module's page paths from its entry in the service tables, "/surveys".
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Surveys'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Survey: `${modulePath}/:id`,
  Success: `${modulePath}/success`,
}
