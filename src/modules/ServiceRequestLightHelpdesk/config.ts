/*
 * Derives the module's path from its ID, for routes and links.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'ServiceRequestLightHelpdesk'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
