/*
 * Sets the module's id and derives from it the path of its only page.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Orders'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
