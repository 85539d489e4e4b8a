import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'ContentPage'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

/** The paths of a navigation item's root page and the pages below it: "/Wellbeing/Fire drill-id4d2a". */
export const mainDetailPagePath = `${modulePath}/:navItemName`
export const childrenPageDetailPath = `${modulePath}/:navItemName/:titleAndId`

export const pagePaths = {
  Module: modulePath,
  Details: [mainDetailPagePath, childrenPageDetailPath],
}
