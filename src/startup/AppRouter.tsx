import { type ReactNode, startTransition, useLayoutEffect, useState } from 'react'
import { NavigationType, Router } from 'react-router'
import { history } from '@/helpers/history'

const NAVIGATION_TYPES = {
  PUSH: NavigationType.Push,
  REPLACE: NavigationType.Replace,
  POP: NavigationType.Pop,
}

const readMove = () => ({ location: history.location, navigationType: NAVIGATION_TYPES[history.action] })

/** Lets the screens' router follow the history that code outside the screens uses too. */
export function AppRouter({ children }: { children: ReactNode }) {
  const [move, setMove] = useState(readMove)
  useLayoutEffect(() => history.listen(() => startTransition(() => setMove(readMove))), [])
  return (
    <Router {...move} navigator={history}>
      {children}
    </Router>
  )
}
