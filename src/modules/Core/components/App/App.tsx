/*
 * Sets up what surrounds the pages: the contexts, the error boundary, the side bar, tooltips and
 * the logout question. `App` starts the services, then shows a loading page during the first load
 * of the geographies and the routes from then on. The comparison by `isDeepEqual` means that a new
 * `errors` array with the same content causes no render.
 */
import { memo, useMemo, useState } from 'react'
import { telemetryRouterPlugin } from '@/appInsights'
import { TooltipWrapper } from '@/components/atoms/Tooltip/TooltipWrapper'
import { LoadingPage } from '@/components/molecules/LoadingPage/LoadingPage'
import { SideBarContext } from '@/components/templates/DefaultPage/SideBarContext'
import { PageFrameContext } from '@/components/templates/NotLoadedPage/PageFrameContext'
import { pageFrames } from '@/components/templates/NotLoadedPage/pageFrames'
import { SideBarWrapper } from '@/components/templates/SideBar/SideBarWrapper'
import { PageWidgetsContext } from '@/components/templates/TitleBar/PageWidgetsContext'
import { BREAKPOINTS } from '@/config/constants'
import { history } from '@/helpers/history'
import { getWindowSize } from '@/helpers/hooks/useWindowSize'
import { isDeepEqual } from '@/helpers/isDeepEqual'
import { useGeographies } from '../../hooks/useGeographies'
import { AccountWidget } from '../AccountWidget/AccountWidget'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { LogoutQuestion } from '../LogoutQuestion/LogoutQuestion'
import { NotificationsWidget } from '../NotificationsWidget/NotificationsWidget'
import { AppRoutes } from './AppRoutes'
import { useAppServices } from './useAppServices'

/**
 * Created once outside the component, so the context value keeps its identity and its readers
 * don't render again along with `App`.
 */
const pageWidgets = { NotificationsWidget, AccountWidget }

function useSideBarState() {
  // The width is read once, for the starting value; a later resize doesn't change it here. A
  // window exactly as wide as `BREAKPOINTS.M` starts collapsed.
  const [isSideBarCollapsed, setIsSideBarCollapsed] = useState(() => getWindowSize().width <= BREAKPOINTS.M)
  const [isNavigationVisible, setIsNavigationVisible] = useState(false)
  // Readers of the context get a new object only when one of the two flags changes. React keeps
  // state setters stable, so they needn't be dependencies.
  return useMemo(
    () => ({ isSideBarCollapsed, setIsSideBarCollapsed, isNavigationVisible, setIsNavigationVisible }),
    [isSideBarCollapsed, isNavigationVisible],
  )
}

/** The frame around all pages. It never unmounts. */
export const App = memo(function App({ errors }: { errors: string[] }) {
  useAppServices(errors)
  const sideBar = useSideBarState()
  // `isLoading` alone would bring the loading page back during a retry and unmount the routes with
  // all their state. After a failure `hasFailed` keeps them mounted.
  const geographies = useGeographies()
  // The first page must stay while the user retries.
  const isFirstLoad = geographies.isLoading && !geographies.hasFailed
  return (
    <PageWidgetsContext value={pageWidgets}>
      <ErrorBoundary appInsights={telemetryRouterPlugin} history={history}>
        <SideBarContext value={sideBar}>
          <PageFrameContext value={pageFrames}>
            {isFirstLoad ? <LoadingPage /> : <AppRoutes errors={errors} />}
          </PageFrameContext>
          {sideBar.isNavigationVisible && <SideBarWrapper />}
          <TooltipWrapper />
          <LogoutQuestion />
        </SideBarContext>
      </ErrorBoundary>
    </PageWidgetsContext>
  )
}, isDeepEqual)
