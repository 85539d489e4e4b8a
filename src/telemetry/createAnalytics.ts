import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { getGeoCodes } from '@/helpers/getGeoCodes'
import { getStoreState } from '@/helpers/getStoreState'
import { isIosMobile } from '@/helpers/isIosMobile'
import { hasSession } from '@/modules/Core/helpers/tokensHelpers'
import {
  setAppProperties,
  setGeoProperties,
  setUserSiteProperties,
  trackButtonClick,
  trackCustomInteraction,
  trackFacilityPageDisplay,
  trackPageDisplay,
  trackToasterDisplay,
} from './analyticsClient'

/** Until then, the page's title may not be set. Pages that the user leaves sooner are not reported. */
const PAGE_DISPLAY_DELAY = 400

/** The pages at these paths send their own events. */
const SELF_REPORTING_PATHS = [/\/facilities\/(.*)\/details/, /\/order\/cart/, /\/access\/legal/]

/** iOS requires the user's permission. */
export const isTrackingAllowed = () => !isIosMobile() || getStoreState()?.Core.user.useDataTracking === true

/** Updates the user and site that are sent with every event, right before it: a planned one may follow a logout. */
function updateProperties() {
  const state = getStoreState()
  if (!state) return
  const { site } = state.Core.context
  const { contract, contactId } = state.Core.user
  if (site && contract && hasSession())
    setUserSiteProperties(site.id, site.name, contract.id, contract.name, contactId)
  else setUserSiteProperties()
  setGeoProperties(
    getGeoCodes(state.Shared.geographies).currentGeoCode,
    localStorage.getItem(LOCAL_STORAGE_KEYS.CURRENT_REGION_CODE),
  )
}

const whenAllowed =
  <Args extends unknown[]>(track: (...args: Args) => void) =>
  (...args: Args) => {
    if (!isTrackingAllowed()) return
    updateProperties()
    track(...args)
  }

const displayPage = whenAllowed((path: string, facilityId?: string) => {
  if (facilityId) trackFacilityPageDisplay(path, facilityId, document.title)
  else trackPageDisplay(path, document.title)
})

/** The tracking functions for one component. A new page view cancels a pending one. */
export function createAnalytics() {
  let pendingDisplay: ReturnType<typeof setTimeout> | undefined
  const cancelScheduledTrackPageEvenIfPossible = () => clearTimeout(pendingDisplay)

  return {
    trackPageViewEvent: (path: string, isGlobal = true, facilityId?: string) => {
      if (isTrackingAllowed()) setAppProperties()
      if (isGlobal && SELF_REPORTING_PATHS.some(pattern => pattern.test(path))) return
      cancelScheduledTrackPageEvenIfPossible()
      pendingDisplay = setTimeout(() => displayPage(path, facilityId), PAGE_DISPLAY_DELAY)
    },
    trackToasterDisplayEvent: whenAllowed(trackToasterDisplay),
    trackButtonClickEvent: whenAllowed(trackButtonClick),
    trackCustomInteractionEvent: whenAllowed((interaction: string) => trackCustomInteraction(interaction)),
    cancelScheduledTrackPageEvenIfPossible,
  }
}
