/*
 * Lets a user without a contract choose a first site, from the public list or by its code. A
 * shared site code skips the choice and leads to the share page, and an existing contract leads
 * home. Both ways of choosing end in `chooseSite`.
 */
import { useEffect, useState } from 'react'
import { generatePath, Navigate } from 'react-router'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import {
  LocationListPage,
  useGetPublicSitesQuery,
  useSetInitialSiteAndContractMutation,
  useSiteCode,
} from '@/modules/Sites/frontDoor'
import { useAppSelector } from '@/store/hooks'
import { toast } from '@/telemetry/toast'
import { pagePaths } from '../../config'
import { useCoreTranslation } from '../../hooks/useCoreTranslation'
import { SessionUnavailable } from '../PrivateRoute/SessionUnavailable'

/** The code from a site's shared link that the user opened before they had an account. It is used once. */
function useSharedSiteCode() {
  // The initializer reads the code on the first render, before the effect removes it. The state
  // keeps it for later renders.
  const [siteCode] = useState(() => localStorage.getItem(LOCAL_STORAGE_KEYS.SHARED_SITE_CODE))
  useEffect(() => localStorage.removeItem(LOCAL_STORAGE_KEYS.SHARED_SITE_CODE), [])
  return siteCode
}

export function AccountOnboardingLocation() {
  const label = useCoreTranslation('AccountOnboardingLocation')
  const sharedSiteCode = useSharedSiteCode()
  const hasContract = useAppSelector(state => Boolean(state.Core.user.contract?.id))
  const { data: sites, isFetching, isError, refetch } = useGetPublicSitesQuery({})
  const [setInitialSiteAndContract, { isLoading: isSettingSite }] = useSetInitialSiteAndContractMutation()
  const siteCode = useSiteCode(chooseSite)

  async function chooseSite({ id }: { id: string }) {
    // `data` is also undefined if the request fails, so the message covers a failure as well as a
    // falsy answer.
    const { data: isKnown } = await setInitialSiteAndContract({ siteId: id })
    if (!isKnown) toast.error(label('Something went wrong'))
  }
  // The shared code is checked first, so it wins even if there is a contract.
  if (sharedSiteCode) {
    return <Navigate to={generatePath(pagePaths.Share, { siteCode: sharedSiteCode })} replace />
  }
  // The contract may reach the store while the mutation is still running; the redirect waits for
  // its end.
  if (hasContract && !isSettingSite) return <Navigate to={pagePaths.Home} replace />
  if (isError) return <SessionUnavailable onRetry={refetch} />
  return (
    <LocationListPage
      {...siteCode}
      title={label('Ref: Page title')}
      label={label}
      withNavBar={false}
      hideAllWidgets
      isLocked={isFetching || isSettingSite}
      sites={sites}
      pagePaths={pagePaths}
      // Users without a contract have no access to that page.
      hasDetails={false}
      onSiteSelection={site => void chooseSite(site)}
    />
  )
}
