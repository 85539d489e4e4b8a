/*
 * Derives the module's only page path from its id.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Stamps'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
