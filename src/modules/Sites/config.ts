import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Sites'
export const cacheVersion = '0.2'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  SiteDetails: `${modulePath}/:id/details`,
}

export const MAX_VISITED_SITES_TO_DISPLAY = 4
