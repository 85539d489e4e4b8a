/*
 * Sends user steps and errors to the monitoring client, along with the site and whether the client
 * runs natively. A step is serialised and compared with the last one sent, and an equal one is
 * dropped. The last step is held in a ref, so each component that uses the hook compares only its
 * own steps, and remembering one causes no render.
 */
import { useCallback, useRef } from 'react'
import { appInsights } from '@/appInsights'
import { useSite } from '@/modules/Core/hooks/useSite'
import { bridge } from '@/native'
import { useAnalytics } from '../Analytics/useAnalytics'

/**
 * The values are the event names that get sent, so changing one changes what the monitoring data
 * is called.
 */
export const UserSteps = {
  HomePage: 'HomePageViewed',
  MenuList: 'MenuListPageViewed',
  ProductList: 'ProductListPageViewed',
  FiltersApplied: 'FiltersApplied',
  ProductDetails: 'ProductDetailsPageViewed',
  ShareModalOpened: 'ShareModalOpened',
  FacilityDetailsPageOpened: 'FacilityDetailsPageOpened',
  ReviewPageRedirectionTriggered: 'ReviewPageRedirectionTriggered',
  OrderPageRedirectionTriggered: 'OrderPageRedirectionTriggered',
  OpenedFacilityModal: 'OpenedFacilityModal',
  OpenedInfoModal: 'OpenedInfoModal',
  FreeCoffeePage: 'FreeCoffeePage',
  FreeCoffeeRedeemed: 'FreeCoffeeRedeemed',
  UserScannedQrCode: 'UserScannedQrCode',
  FreeCoffeeCodeScannedSuccessfully: 'FreeCoffeeCodeScannedSuccessfully',
} as const

interface UserStep {
  event: (typeof UserSteps)[keyof typeof UserSteps]
  facilityId?: string
  facilityName?: string
  params?: Record<string, unknown>
}

/** Logs the user's steps to the monitoring service, without immediate repetitions. */
export function useUserStepsInsightsLogging() {
  const site = useSite()
  const siteId = site?.id
  const siteName = site?.name
  const { trackPageViewEvent } = useAnalytics()
  const lastStep = useRef('')

  const logUserSteps = useCallback(
    ({ event, facilityId = '', facilityName = '', params }: UserStep) => {
      const isMobile = bridge.isNative()
      // `params` comes last and so replaces a standard property of the same name.
      const properties = { siteId, siteName, facilityId, facilityName, isMobile, ...params }
      const step = JSON.stringify({ event, properties })
      // Only the step directly before counts: HomePage, MenuList, HomePage sends three events.
      // FiltersApplied is exempt, so two equal ones in a row send two.
      if (step === lastStep.current && event !== UserSteps.FiltersApplied) return

      // This stands after the check, so a dropped step counts no page view either.
      if (facilityId) trackPageViewEvent(window.location.pathname, false, facilityId)
      appInsights.trackEvent({ name: event, properties })
      lastStep.current = step
    },
    [siteId, siteName, trackPageViewEvent],
  )

  // Errors aren't compared with earlier ones: each call sends one.
  const logError = useCallback(
    (exception: Error, properties?: Record<string, unknown>) =>
      appInsights.trackException({
        exception,
        properties: { siteId, isMobile: bridge.isNative(), ...properties },
      }),
    [siteId],
  )
  return { logUserSteps, logError }
}
