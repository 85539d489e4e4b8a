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
 * Connects React Router to the shared history. `useSyncExternalStore` renders a navigation synchronously, like a change
 * of the store: otherwise a logout that also navigates would first render the old page without its user.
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
