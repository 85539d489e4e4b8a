import { useState } from 'react'
import { useLocation } from 'react-router'
import { LOCAL_STORAGE_KEYS } from '@/config/constants'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { bridge } from '@/native'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { refreshAccessToken } from '../../actions/tokens'
import { useLegalDocAndAcknowledgments } from '../../hooks/useLegalDocAndAcknowledgments'
import { useUserContextState } from '../../hooks/useUserContextState'
import type { AccessFacts } from './decideAccess'

const getRefreshToken = () => localStorage.getItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN)

/** Renews the session, and remembers an attempt that left the user signed out. */
function useSessionRenewal(isLoggedIn: boolean) {
  const dispatch = useAppDispatch()
  const isRunning = useAppSelector(state => Boolean(state.Core.locks.tokenRefresh))
  const [lastOutcome, setLastOutcome] = useState<'renewed' | 'unanswered'>()
  if (isLoggedIn && lastOutcome) setLastOutcome(undefined)

  async function renew() {
    const refreshToken = getRefreshToken()
    if (!refreshToken) return
    const tokens = await dispatch(refreshAccessToken(refreshToken))
    setLastOutcome(tokens ? 'renewed' : 'unanswered')
  }

  function getState(): AccessFacts['tokenRefresh'] {
    if (isRunning) return 'running'
    if (isLoggedIn || !getRefreshToken() || lastOutcome === 'renewed') return 'none'
    return lastOutcome ?? 'needed'
  }
  return { tokenRefresh: getState(), renew }
}

export function useAccessFacts(match: string) {
  const { pathname } = useLocation()
  const { isLoggedIn, isGuest, user } = useLoginStatus()
  const { tokenRefresh, renew } = useSessionRenewal(isLoggedIn)
  const legal = useLegalDocAndAcknowledgments()
  const facts: AccessFacts = {
    match,
    pathname,
    isNative: bridge.isNative(),
    isLoggedIn,
    isGuest,
    tokenRefresh,
    userContext: useUserContextState(),
    isLoadingLegalDocuments: legal.isLoading,
    termsOfUseToAcknowledge: legal.termsOfUseToAcknowledge,
    privacyPolicyToAcknowledge: legal.privacyPolicyToAcknowledge,
    contractId: user.contract?.id,
    shouldSelectSiteContext: useAppSelector(state => Boolean(state.Core.access.shouldSelectSiteContext)),
  }
  return { facts, renew }
}
