/*
 * Renews the session when the access token is no longer valid but a session is still stored. The
 * last attempt is remembered together with its page, and the reported state is derived from that,
 * the token and the store's tokenRefresh lock. Setting an attempt to "running" is all that a retry
 * does; the effect then sends the request.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { isLoggedIn } from '@/api/isLoggedIn'
import { useLoginStatus } from '@/helpers/hooks/useLoginStatus'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { renewSession } from '../../actions/tokens'
import { getUserContext } from '../../actions/userContext'
import { hasSession } from '../../helpers/tokensHelpers'
import { useUserContextState } from '../../hooks/useUserContextState'
import type { AccessFacts } from './decideAccess'

interface Attempt {
  page: string
  state: 'running' | 'renewed' | 'unanswered'
}

/** Refreshes an expired access token: once for each page, and then whenever the user retries. */
export function useSessionRenewal(page: string) {
  const dispatch = useAppDispatch()
  const { isLoggedIn: isTokenValid } = useLoginStatus()
  const isRenewedElsewhere = useAppSelector(state => Boolean(state.Core.locks.tokenRefresh))
  const isUserMissing = useUserContextState() === 'failed'
  const [lastAttempt, setLastAttempt] = useState<Attempt>()
  // An attempt made for another page counts as none, which gives each page its own first try.
  const attempt = lastAttempt?.page === page ? lastAttempt.state : undefined
  const canRenew = !isTokenValid && hasSession()
  // True from the first render on, before any attempt is stored. The guard thus sees "running" at
  // once and doesn't redirect to the login.
  const isRunning = attempt === 'running' || (canRenew && !attempt)
  // Forgets a finished attempt once the token is valid, so that the next expiry on the same page
  // starts a new one.
  if (isTokenValid && attempt && !isRunning) setLastAttempt(undefined)

  const finish = useEffectEvent((hasTokens: boolean) => {
    setLastAttempt({ page, state: hasTokens ? 'renewed' : 'unanswered' })
    // Without a valid token the user's data has failed to load, so it is loaded now.
    if (isLoggedIn() && isUserMissing) void dispatch(getUserContext())
  })
  useEffect(() => {
    if (isRunning) void dispatch(renewSession()).then(tokens => finish(Boolean(tokens)))
  }, [isRunning, dispatch])

  function getState(): AccessFacts['renewal'] {
    if (isRunning || isRenewedElsewhere) return 'running'
    // An unanswered attempt counts only while a session is stored. Once it is gone, the state is
    // "none" and decideAccess redirects to the login.
    return canRenew && attempt === 'unanswered' ? 'unanswered' : 'none'
  }
  return { renewal: getState(), renew: () => setLastAttempt({ page, state: 'running' }) }
}
