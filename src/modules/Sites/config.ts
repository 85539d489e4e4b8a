import { LOCATION_LIST_TYPE, type LocationListType } from '@/config/constants'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { getModulePath } from '@/modules/config/getModulePath'

export const moduleId = 'Sites'
export const cacheVersion = '0.2'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  SiteDetails: `${modulePath}/:id/details`,
}

export const MAX_VISITED_SITES_TO_DISPLAY = 4

/** The width of a site's map in miles. */
export const MAP_ZOOM_COVERAGE_IN_MILES = 4

/** The map's centre when neither the device nor a site gives one. */
export const DEFAULT_COORDINATES = { latitude: 51.513604524029695, longitude: -0.12426363599131027 }

export const DEFAULT_DISPLAY_TYPE = getAppSpecificData<LocationListType>({ default: LOCATION_LIST_TYPE.LIST })

/** Whether the site list asks for the device's position. */
export const canEnableUserLocation = () =>
  getAppSpecificData({ default: { enableUserLocation: true }, pelio: { enableUserLocation: false } })

/** Whether the sites of restriction level 1 are hidden from single-sign-on users. */
export const canHidePublicSitesLocation = () =>
  getAppSpecificData({
    default: { hidePublicSitesLocation: true },
    lumora: { hidePublicSitesLocation: false },
  })

/** The text keys for a failed lookup by site code. */
export const CodeErrors = {
  UNAUTHORIZED: 'Ref: Unauthorized error',
  FORBIDDEN: 'Ref: Forbidden',
  NOT_FOUND: 'Ref: Not found',
  GENERIC_ERROR: 'Ref: Generic error',
} as const
