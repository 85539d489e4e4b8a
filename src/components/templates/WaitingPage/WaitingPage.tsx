import { useContext } from 'react'
import { hasRefreshToken } from '@/api/isLoggedIn'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import { LoadingPage } from '../LoadingPage/LoadingPage'
import { PageFrameContext } from '../NotLoadedPage/PageFrameContext'

/**
 * Shown until the page itself is there. Between two pages with a side bar, the title bar stays in its place; but not
 * after a logout, as its bell fetches notifications.
 */
export function WaitingPage() {
  const { drawWaitingFrame } = useContext(PageFrameContext)
  const { isNavigationVisible } = useSideBarContext()
  return isNavigationVisible && hasRefreshToken() ? drawWaitingFrame(<LoadingPage />) : <LoadingPage />
}
