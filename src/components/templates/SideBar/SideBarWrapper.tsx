import { Suspense } from 'react'
import { BREAKPOINTS } from '@/config/constants'
import { useWindowSize } from '@/helpers/hooks/useWindowSize'
import { getAppDisplayName } from '@/helpers/misc/brand'
import { useSideBarContext } from '../DefaultPage/SideBarContext'
import { SideBar } from './SideBar'
import { useSideBarModel } from './useSideBarModel'

/** The navigation of the user's site: a column on wide windows, an overlay on narrow ones. */
export function SideBarWrapper() {
  const model = useSideBarModel()
  const { isSideBarCollapsed, setIsSideBarCollapsed } = useSideBarContext()
  const title = getAppDisplayName()

  if (useWindowSize().width >= BREAKPOINTS.M) {
    return (
      <SideBar.Desktop
        model={model}
        title={title}
        isSideBarCollapsed={isSideBarCollapsed}
        onSideBarCollapsed={setIsSideBarCollapsed}
      />
    )
  }
  return (
    <Suspense>
      <SideBar.Mobile
        model={model}
        title={title}
        closed={isSideBarCollapsed}
        closeSidebar={() => setIsSideBarCollapsed(true)}
      />
    </Suspense>
  )
}
