/*
 * Sets the module id and the path built from it.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Suppliers'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
