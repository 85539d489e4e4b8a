import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react'
import { isByBackButton } from '../backButton'
import { history, type AppLocation, type HistoryAction } from '../history'

const NavigationHistoryContext = createContext({ navigationHistory: [] as string[], lastPath: '' })

/**
 * Going back with the title bar's button removes an entry; with the browser's or phone's it counts as another visit.
 */
function recordVisit(paths: string[], location: AppLocation, action: HistoryAction) {
  const { pathname } = location
  if (isByBackButton(location)) return paths.slice(0, -1)
  const before = action === 'REPLACE' ? paths.slice(0, -1) : paths
  return before.at(-1) === pathname ? before : [...before, pathname]
}

export function NavigationHistoryProvider({ children }: { children: ReactNode }) {
  const [navigationHistory, setNavigationHistory] = useState(() => [history.location.pathname])
  useEffect(
    () =>
      history.listen((location, action) =>
        setNavigationHistory(paths => recordVisit(paths, location, action)),
      ),
    [],
  )
  const value = useMemo(
    () => ({ navigationHistory, lastPath: navigationHistory.at(-2) ?? '' }),
    [navigationHistory],
  )
  return <NavigationHistoryContext value={value}>{children}</NavigationHistoryContext>
}

/** The paths visited since the start, oldest first, and the one before the current. */
export const useNavigationHistory = () => useContext(NavigationHistoryContext)
