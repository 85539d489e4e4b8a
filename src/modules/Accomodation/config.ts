/*
 * Holds the module's id and the paths that its routes and links share.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Accomodation'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  StayDetails: `${modulePath}/:id/details`,
  Success: `${modulePath}/success`,
}
