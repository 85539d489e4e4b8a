import { useLocation } from 'react-router'
import { BREAKPOINTS } from '@/config/constants'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { getAppDisplayName } from '@/helpers/misc/brand'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import { SideBar } from './SideBar'
import { useSideBarModel } from './useSideBarModel'

/** The navigation of the user's site: a column on wide windows, an overlay on narrow ones. */
export function SideBarWrapper() {
  const { isSideBarCollapsed, setIsSideBarCollapsed } = useSideBarContext()
  const { width } = useWindowSize()
  const { pathname } = useLocation()
  const bar = { model: useSideBarModel(), title: getAppDisplayName() }

  return width >= BREAKPOINTS.M ? (
    <SideBar.Desktop
      {...bar}
      isSideBarCollapsed={isSideBarCollapsed}
      onSideBarCollapsed={setIsSideBarCollapsed}
    />
  ) : (
    // A new page starts without the last one's menu over it.
    <SideBar.Mobile
      key={pathname}
      {...bar}
      closed={isSideBarCollapsed}
      closeSidebar={() => setIsSideBarCollapsed(true)}
    />
  )
}
