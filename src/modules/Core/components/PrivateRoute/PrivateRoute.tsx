import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Navigate, useLocation } from 'react-router'
import { isLoggedIn } from '@/api/isLoggedIn'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { useMatchedPath } from '@/helpers/routing/RouteSwitch'
import { useAppDispatch } from '@/store/hooks'
import { getUserContext } from '../../actions/userContext'
import { decideAccess } from './decideAccess'
import { SessionUnavailable } from './SessionUnavailable'
import { takeReturnAddress } from './takeReturnAddress'
import { useAccessFacts } from './useAccessFacts'

/** Shows a page to a complete, signed-in user, and leads everybody else to the page that helps. */
export function PrivateRoute({ children }: { children: ReactNode }) {
  const location = useLocation()
  const dispatch = useAppDispatch()
  const { facts, renew } = useAccessFacts(useMatchedPath())
  const access = decideAccess(facts)
  const step = typeof access === 'string' ? access : undefined

  /** The user's data could not come without the session, so it comes with it. */
  async function renewSession() {
    await renew()
    if (isLoggedIn() && facts.userContext === 'failed') await dispatch(getUserContext())
  }

  const takeStep = useEffectEvent((next: typeof step) => {
    if (next === 'refreshToken') void renewSession()
    if (next === 'loadUserContext') void dispatch(getUserContext())
    if (next === 'show') takeReturnAddress()
  })
  useEffect(() => takeStep(step), [step])

  if (typeof access === 'object')
    return <Navigate to={access.redirectTo} replace state={{ from: location }} />
  if (access === 'show') return children
  if (access !== 'sayUnavailable') return <LoadingPage />
  return (
    <SessionUnavailable
      onRetry={facts.isLoggedIn ? () => void dispatch(getUserContext()) : () => void renewSession()}
    />
  )
}
