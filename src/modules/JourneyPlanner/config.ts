/*
 * Defines the module's id and derives the path of its page from it.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'JourneyPlanner'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
