import { createContext, useContext } from 'react'

/** What the pages, their title bars and the side bar share; the app frame keeps it while pages come and go. */
export const SideBarContext = createContext({
  /** On a wide window the side bar shows icons only; on a narrow one it is closed. */
  isSideBarCollapsed: false,
  setIsSideBarCollapsed: (_isCollapsed: boolean) => {},
  /** The page on screen has a side bar. */
  isNavigationVisible: false,
  setIsNavigationVisible: (_isVisible: boolean) => {},
})

export const useSideBarContext = () => useContext(SideBarContext)
