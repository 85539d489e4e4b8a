import { canHidePublicSitesLocation } from '../config'
import type { Site } from '../types/sitesState'

const PUBLIC_LEVEL = 1

/** Some brands hide public sites from single-sign-on users. */
export const isVisibleSite = ({ siteAccessRestrictionLevelId }: Site, isSSOUser: boolean | undefined) =>
  !(
    isSSOUser &&
    canHidePublicSitesLocation().hidePublicSitesLocation &&
    siteAccessRestrictionLevelId === PUBLIC_LEVEL
  )
