import { hasRefreshToken } from '@/api/isLoggedIn'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import { LoadingPage } from '../LoadingPage/LoadingPage'
import { SimplePage } from '../SimplePage/SimplePage'

/**
 * Shown until the page itself is there. Between two pages with a side bar, the title bar stays in its place; but not
 * after a logout, as its bell fetches notifications.
 */
export function WaitingPage() {
  const { isNavigationVisible } = useSideBarContext()
  if (!isNavigationVisible || !hasRefreshToken()) return <LoadingPage />
  return (
    <SimplePage title="" hasBackLink={false}>
      <LoadingPage />
    </SimplePage>
  )
}
