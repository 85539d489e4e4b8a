/*
 * Finds the page where the offering of a facility can be seen or ordered, and goes there. The type
 * and the services of the site give a first choice, which must then belong to a module on the
 * site; otherwise the menu and order pages are tried. An external link bypasses all of this.
 */
import { generatePath } from 'react-router'
import type { AppHistory } from '@/helpers/history'
import { getAppSpecificData } from '@/helpers/misc/brand'
import { openUrl } from '@/helpers/misc/urls'
import { SERVICE } from '@/modules/config/services'
import { findModule } from '@/modules/config/findModule'
import type { AvailableService } from '@/modules/Core/types/coreState'
import { pagePaths as menusPaths } from '@/modules/Menus/config'
import { pagePaths as orderPaths } from '@/modules/Order/config'
import { modulePath as shopPath } from '@/modules/Shop/config'
import { FacilityType } from '../types/types'

/**
 * Only the path for `lumora` carries the id; the default one is the same for every facility.
 */
const redirectToMenu = (facilityId: string) =>
  getAppSpecificData({
    default: orderPaths.MenuModule,
    lumora: generatePath(menusPaths.ProductsList, { facilityId }),
  })

interface Offering {
  facilityId: string
  facilityType: FacilityType
  services: AvailableService[]
}

function getFirstChoice({ facilityId, facilityType, services }: Offering) {
  // Every other type starts with the order page, `Undefined` included.
  if (facilityType !== FacilityType.FoodNonRetail) return orderPaths.Module
  const hasMenus = services.some(({ name }) => name === SERVICE.FOOD_MENUS)
  return hasMenus ? shopPath : redirectToMenu(facilityId)
}

/** The page with the facility's offering, or another page with food if the site lacks the service for it. */
export function getOfferingPath(offering: Offering) {
  const firstChoice = getFirstChoice(offering)
  // Splitting "/menu/x" gives an empty text, "menu" and "x", so index 1 is the segment that names
  // the module.
  const isOnSite = (path: string) => findModule(path.split('/')[1] ?? '', offering.services) !== 'notOnSite'
  // The order is the preference. If none of the pages is on the site, the first choice is returned
  // all the same, so callers get a path in any case.
  return [firstChoice, orderPaths.MenuModule, orderPaths.Module].find(isOnSite) ?? firstChoice
}

interface OfferingJump extends Offering {
  /** Takes precedence over the client's own pages. */
  externalUrl?: string | undefined
  history: Pick<AppHistory, 'push'>
}

export function getOfferingPathAndRedirect({ externalUrl, history, ...offering }: OfferingJump) {
  if (externalUrl) void openUrl(externalUrl)
  else history.push(getOfferingPath(offering))
}
