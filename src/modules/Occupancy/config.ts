/*
 * Defines the module's id and the path derived from it.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Occupancy'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
