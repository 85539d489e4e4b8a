/*
 * Defines the module's id and paths; `:id` stands for the event's id.
 */
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Events'
export const cacheVersion = '3'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  EventDetails: `${modulePath}/:id/details`,
}
