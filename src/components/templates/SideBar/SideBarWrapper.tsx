import { useLocation } from 'react-router'
import { BREAKPOINTS } from '@/config/constants'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { getAppDisplayName } from '@/helpers/misc/brand'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import { SideBar } from './SideBar'
import { useSideBarModel } from './useSideBarModel'

/** The navigation of the user's site: a column in wide windows, an overlay in narrow ones. */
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
    // The new key closes the menu after a navigation.
    <SideBar.Mobile
      key={pathname}
      {...bar}
      closed={isSideBarCollapsed}
      closeSidebar={() => setIsSideBarCollapsed(true)}
    />
  )
}
