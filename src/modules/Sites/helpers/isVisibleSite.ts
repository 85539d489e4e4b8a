import { canHidePublicSitesLocation } from '../config'
import type { Site } from '../types/sitesState'

const PUBLIC_LEVEL = 1

/** Some brands keep public sites from users who come through an identity gateway. */
export const isVisibleSite = ({ siteAccessRestrictionLevelId }: Site, isSSOUser: boolean | undefined) =>
  !(
    isSSOUser &&
    canHidePublicSitesLocation().hidePublicSitesLocation &&
    siteAccessRestrictionLevelId === PUBLIC_LEVEL
  )
