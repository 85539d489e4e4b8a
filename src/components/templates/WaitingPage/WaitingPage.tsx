import { useContext } from 'react'
import { hasRefreshToken } from '@/api/isLoggedIn'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import { PageFrameContext } from '../NotLoadedPage/PageFrameContext'
import { IsWaitingContext } from './IsWaitingContext'

/**
 * Shown until the page itself is there. Between two pages with a side bar, the title bar stays in its place; but not
 * after a logout, as its bell fetches notifications.
 */
export function WaitingPage() {
  const { drawWaitingFrame } = useContext(PageFrameContext)
  const { isNavigationVisible } = useSideBarContext()
  if (!isNavigationVisible || !hasRefreshToken()) return <LoadingPage />
  return <IsWaitingContext value>{drawWaitingFrame(<LoadingPage />)}</IsWaitingContext>
}
