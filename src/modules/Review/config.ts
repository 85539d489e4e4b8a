/*
 * Holds the module's id and the path made from it, at which its single page lies.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Review'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
}
