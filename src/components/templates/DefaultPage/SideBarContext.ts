import { createContext, useContext } from 'react'

/**
 * State that pages, title bars and the side bar share. It is kept in the app frame, which stays mounted between pages.
 */
export const SideBarContext = createContext({
  /** In wide windows, whether the side bar shows only icons; in narrow ones, whether it is closed. */
  isSideBarCollapsed: false,
  setIsSideBarCollapsed: (_isCollapsed: boolean) => {},
  /** Whether the current page has a side bar. */
  isNavigationVisible: false,
  setIsNavigationVisible: (_isVisible: boolean) => {},
})

export const useSideBarContext = () => useContext(SideBarContext)
