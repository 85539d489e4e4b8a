/*
 * Collects from the router, the store and the native bridge what decideAccess needs to know. The
 * three facts left out of the return type depend on the guarded route, and PrivateRoute adds them.
 * Some hooks are called inside the returned object, so no early return may be put before it.
 */
import { useLocation } from 'react-router'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useIsTyping } from '@/helpers/hooks/useUnsentInput'
import { bridge } from '@/native'
import { useAppSelector } from '@/store/hooks'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'
import { useUserContextState } from '../../hooks/useUserContextState'
import type { AccessFacts } from './decideAccess'

export function useAccessFacts(): Omit<AccessFacts, 'match' | 'isOpen' | 'renewal'> {
  const { pathname } = useLocation()
  const { isLoggedIn, isGuest, user } = useLoginStatus()
  const legal = useLegalDocAndAcknowledgments()
  const isReturning = useAppSelector(state => Boolean(state.Core.access.isReturning))
  // Both have to be there. On a returning user's first load neither is, so isLoadingLegalDocuments
  // is false even while loading; once both are known, a reload makes it true again.
  const areDocumentsKnown = Boolean(legal.legalDocuments && legal.acknowledgements)
  return {
    pathname,
    isTyping: useIsTyping(),
    isNative: bridge.isNative(),
    isLoggedIn,
    isGuest,
    userContext: useUserContextState(),
    // Returning users don't wait for the first load; a new document is shown once it has arrived.
    isLoadingLegalDocuments: legal.isLoading && (areDocumentsKnown || !isReturning),
    termsOfUseToAcknowledge: legal.termsOfUseToAcknowledge,
    privacyPolicyToAcknowledge: legal.privacyPolicyToAcknowledge,
    contractId: user.contract?.id,
    shouldSelectSiteContext: useAppSelector(state => Boolean(state.Core.access.shouldSelectSiteContext)),
  }
}
