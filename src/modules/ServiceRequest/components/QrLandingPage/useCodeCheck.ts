/*
 * Waits until the signed-in user's site is known, validates the scanned code for it, and reduces
 * everything to one outcome for ScannedCode. The visitor's state drives an effect that first
 * requests missing user data and then starts the check. Once asked, the query's own result
 * decides. Signed-out users and users without a site get their outcome without a request.
 */
import { useEffect, useEffectEvent } from 'react'
import { isAnswered } from '@/api/isAnswered'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { getUserContext } from '@/modules/Core/actions/userContext'
import { userContextApi } from '@/modules/Core/api/account/userContextApi'
import { useLanguage } from '@/modules/Core/hooks/useLanguage'
import { useSite } from '@/modules/Core/hooks/useSite'
import { useUserContextState } from '@/modules/Core/hooks/useUserContextState'
import { useAppDispatch } from '@/store/hooks'
import { useLazyValidateQrCodeQuery } from '../../api/serviceRequestApi'
import { usePrefetchLocations } from '../../api/serviceRequestTolvApi'

export interface ScannedPlace {
  siteId: string
  locationId: string
}

/** The state of the user who has scanned the code. Right after a login their data has yet to load. */
function useVisitor() {
  const { isLoggedIn } = useLoginStatus()
  const userContext = useUserContextState()
  const site = useSite()
  if (!isLoggedIn) return 'stranger'
  if (userContext === 'unknown' || userContext === 'loading') return userContext
  // A known site is enough, even if loading the user's data has failed, so this comes before the
  // look at the failure.
  if (site) return 'atSite'
  return userContext === 'failed' ? 'unreachable' : 'withoutSite'
}

/** Validates a scanned code once, as soon as the user's data has loaded. */
export function useCodeCheck(place: ScannedPlace) {
  const dispatch = useAppDispatch()
  const { currentLanguageCode } = useLanguage()
  const currentSiteId = useSite()?.id ?? ''
  const prefetchLocations = usePrefetchLocations()
  const [validate, { data, error, isUninitialized }] = useLazyValidateQrCodeQuery()
  const visitor = useVisitor()
  // From the first request on, the step stays 'asked'. Otherwise the reload of the user's data
  // that check causes could bring the visitor back to 'atSite' and start another validation.
  const step = isUninitialized ? visitor : 'asked'

  async function check() {
    const { isSuccess } = await validate({ ...place, currentSiteId, useErrorBoundary: false })
    // Marks the cached user data as outdated whether or not the code was valid.
    dispatch(userContextApi.util.invalidateTags(['userContext']))
    // QrCreateTunnel asks for the locations with the same argument, so it can find them in the
    // cache.
    if (isSuccess) void prefetchLocations({ siteId: place.siteId })
  }
  const takeStep = useEffectEvent((next: typeof step) => {
    if (next === 'unknown') void dispatch(getUserContext({ currentLanguageCode }))
    if (next === 'atSite') void check()
  })
  // A normal run goes from 'unknown' through 'loading' to 'atSite' and 'asked'; 'loading' needs no
  // action.
  useEffect(() => takeStep(step), [step])

  if (data) return { outcome: 'valid', isSiteChanged: data.isSiteChanged } as const
  if (isAnswered(error)) return { outcome: 'invalid' } as const
  // The retry calls check directly, since the step no longer changes and the effect wouldn't run
  // again.
  if (error) return { outcome: 'unanswered', retry: check } as const
  if (step === 'stranger' || step === 'withoutSite' || step === 'unreachable')
    return { outcome: step } as const
  return { outcome: 'checking' } as const
}
