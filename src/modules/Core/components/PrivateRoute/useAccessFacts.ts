import { useLocation } from 'react-router'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { bridge } from '@/native'
import { useAppSelector } from '@/store/hooks'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'
import { useUserContextState } from '../../hooks/useUserContextState'
import type { AccessFacts } from './decideAccess'

/** What the client knows of the user who wants to see a page. */
export function useAccessFacts(): Omit<AccessFacts, 'match' | 'isOpen' | 'renewal'> {
  const { pathname } = useLocation()
  const { isLoggedIn, isGuest, user } = useLoginStatus()
  const legal = useLegalDocAndAcknowledgments()
  return {
    pathname,
    isNative: bridge.isNative(),
    isLoggedIn,
    isGuest,
    userContext: useUserContextState(),
    isLoadingLegalDocuments: legal.isLoading,
    termsOfUseToAcknowledge: legal.termsOfUseToAcknowledge,
    privacyPolicyToAcknowledge: legal.privacyPolicyToAcknowledge,
    contractId: user.contract?.id,
    shouldSelectSiteContext: useAppSelector(state => Boolean(state.Core.access.shouldSelectSiteContext)),
  }
}
