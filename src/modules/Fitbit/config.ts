/*
 * Derives the path of the module's only listed page from its id.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Fitbit'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
