import { type ReactNode, startTransition, useLayoutEffect, useState } from 'react'
import { type NavigationType, Router } from 'react-router'
import { history } from '@/helpers/history'

const readMove = () => ({ location: history.location, action: history.action })

/** Lets the screens' router follow the history that code outside the screens uses too. */
export function AppRouter({ children }: { children: ReactNode }) {
  const [{ location, action }, setMove] = useState(readMove)
  useLayoutEffect(() => history.listen(() => startTransition(() => setMove(readMove))), [])
  return (
    <Router location={location} navigationType={action as NavigationType} navigator={history}>
      {children}
    </Router>
  )
}
