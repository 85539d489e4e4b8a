import { createContext, useContext, useMemo, useSyncExternalStore, type ReactNode } from 'react'
import { history } from '../history'

const NavigationHistoryContext = createContext({ navigationHistory: [] as string[], lastPath: '' })

const listen = (onMove: () => void) => history.listen(onMove)

export function NavigationHistoryProvider({ children }: { children: ReactNode }) {
  const navigationHistory = useSyncExternalStore(listen, () => history.paths)
  const value = useMemo(
    () => ({ navigationHistory, lastPath: navigationHistory.at(-2) ?? '' }),
    [navigationHistory],
  )
  return <NavigationHistoryContext value={value}>{children}</NavigationHistoryContext>
}

/** The paths by which the user came to the current page, which is the last, and the one before it. */
export const useNavigationHistory = () => useContext(NavigationHistoryContext)
