import { type ReactNode, useSyncExternalStore } from 'react'
import { NavigationType, Router } from 'react-router'
import { history } from '@/helpers/history'

const NAVIGATION_TYPES = {
  PUSH: NavigationType.Push,
  REPLACE: NavigationType.Replace,
  POP: NavigationType.Pop,
}

const listen = (onMove: () => void) => history.listen(onMove)

/**
 * Lets the screens' router follow the history that code outside the screens uses too. It moves as promptly as the
 * store, or a user who signs out on the way to another page would still be found on the last one.
 */
export function AppRouter({ children }: { children: ReactNode }) {
  const location = useSyncExternalStore(listen, () => history.location)
  const action = useSyncExternalStore(listen, () => history.action)
  return (
    <Router location={location} navigationType={NAVIGATION_TYPES[action]} navigator={history}>
      {children}
    </Router>
  )
}
