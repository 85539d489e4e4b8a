/*
 * Gives a tested element the surroundings that it expects in the app. `renderInApp` sets the
 * address, creates a store and wraps the element in the providers, and `SideBarState` holds the
 * side bar's state for whatever the element reads or changes.
 */
import { useState, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { render } from 'vitest-browser-react'
import { history } from '@/helpers/history'
import { NavigationHistoryProvider } from '@/helpers/hooks/useNavigationHistory'
import { defaultState } from '@/modules/Core/state/defaultState'
import type { CoreState } from '@/modules/Core/types/coreState'
import { AppRouter } from '@/startup/AppRouter'
import { createAppStore } from '@/store/createAppStore'
import { SideBarContext } from '../templates/DefaultPage/SideBarContext'
import { SideBarWrapper } from '../templates/SideBar/SideBarWrapper'

interface AppState {
  path?: string
  core?: Partial<CoreState>
}

function SideBarState({ children }: { children: ReactNode }) {
  const [isSideBarCollapsed, setIsSideBarCollapsed] = useState(true)
  // Starts hidden, so the side bar is drawn only once something in the element makes it visible
  // through the context.
  const [isNavigationVisible, setIsNavigationVisible] = useState(false)
  return (
    <SideBarContext
      value={{ isSideBarCollapsed, setIsSideBarCollapsed, isNavigationVisible, setIsNavigationVisible }}
    >
      {children}
      {isNavigationVisible && <SideBarWrapper />}
    </SideBarContext>
  )
}

/** Renders an element within the app's store, router and side bar state. */
export function renderInApp(element: ReactNode, { path = '/home', core }: AppState = {}) {
  // Must come before the render, so that the first render already sees the wanted path.
  history.replace(path)
  // A new store for each call keeps state from passing between tests. The merge is shallow: a
  // nested object in `core` replaces the default one as a whole.
  const store = createAppStore({ Core: { ...defaultState, ...core } })
  return render(
    <Provider store={store}>
      <AppRouter>
        <NavigationHistoryProvider>
          <SideBarState>{element}</SideBarState>
        </NavigationHistoryProvider>
      </AppRouter>
    </Provider>,
  )
}
