/*
 * Gathers the facts about the session, the user and the matched route, lets decideAccess turn them
 * into one decision, and carries that out. Redirects and pages are rendered directly, while
 * loading the user and opening the return address happen in an effect after rendering. Whether the
 * page is already open is itself one of the facts, so each decision feeds into the next render.
 */
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { Navigate, useLocation } from 'react-router'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { interruptInputs } from '@/helpers/keptInput'
import { useMatchedPath } from '@/helpers/routing/RouteSwitch'
import { useAppDispatch } from '@/store/hooks'
import { getUserContext } from '../../actions/userContext'
import { decideAccess } from './decideAccess'
import { SessionUnavailable } from './SessionUnavailable'
import { takeReturnAddress } from './takeReturnAddress'
import { useAccessFacts } from './useAccessFacts'
import { useSessionRenewal } from './useSessionRenewal'

/** Shows a page only to users who meet the access rules, and redirects others to where they can do so. */
export function PrivateRoute({ children }: { children: ReactNode }) {
  const location = useLocation()
  const dispatch = useAppDispatch()
  const match = useMatchedPath()
  const [openPage, setOpenPage] = useState<string>()
  // Holds the matched path rather than a flag, so a page counts as closed as soon as the route
  // matches another path.
  const isOpen = openPage === match
  const { renewal, renew } = useSessionRenewal(match)
  const facts = { ...useAccessFacts(), match, isOpen, renewal }
  const access = decideAccess(facts)
  const step = typeof access === 'string' ? access : undefined
  // Setting state while rendering makes React render again before the children. The condition is
  // false once both sides agree, which ends the repetition.
  if (isOpen !== (access === 'show')) setOpenPage(isOpen ? undefined : match)

  const takeStep = useEffectEvent((next: typeof step, isOnLegalPage: boolean) => {
    if (next === 'loadUserContext') void dispatch(getUserContext())
    if (next === 'show') takeReturnAddress(isOnLegalPage)
  })
  const isLegal = match === '/legal'
  // The step is a string or undefined, so the effect runs on a change and not on each render.
  // isLegal is a dependency because the step can stay "show" when the user moves on from the legal
  // page, and only then may the return address be opened.
  useEffect(() => takeStep(step, isLegal), [step, isLegal])
  const isRedirected = typeof access === 'object'
  // A layout effect, as it has to run before the redirect, which would drop the forms' input.
  useLayoutEffect(() => {
    if (isRedirected) void interruptInputs()
  }, [isRedirected])

  if (typeof access === 'object')
    return <Navigate to={access.redirectTo} replace state={{ from: location }} />
  if (access === 'show') return children
  if (access !== 'sayUnavailable') return <LoadingPage />
  const reload = () => void dispatch(getUserContext({ isRetry: true }))
  // With a valid token only the user's data is missing; otherwise the session has to be renewed
  // first.
  return <SessionUnavailable onRetry={facts.isLoggedIn ? reload : renew} />
}
