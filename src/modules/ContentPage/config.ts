import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'ContentPage'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

/** The root page of a navigation item, and every page below it: "Fire drill-id4d2a". */
export const mainDetailPagePath = `${modulePath}/:navItemName`
export const childrenPageDetailPath = `${modulePath}/:navItemName/:titleAndId`

export const pagePaths = {
  Module: modulePath,
  Details: [mainDetailPagePath, childrenPageDetailPath],
}
