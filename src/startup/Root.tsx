/*
 * Nests the client's providers around the app. The error boundary is outside the store and the
 * router, so its page can still show when either of them fails. Toasts and alerts have the store
 * and the locale but sit beside the router, so they can't use its context.
 */
import { Provider } from 'react-redux'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { NavigationHistoryProvider } from '@/helpers/hooks/useNavigationHistory'
import { App } from '@/modules/Core/components/App/App'
import type { AppStore } from '@/store/types'
import { ToastOutlet } from '@/telemetry/ToastOutlet'
import { AppRouter } from './AppRouter'
import { ControlsLocale } from './ControlsLocale'
import { RootBoundary } from './RootBoundary'

export const Root = ({ store, errors }: { store: AppStore; errors: string[] }) => (
  <RootBoundary>
    <Provider store={store}>
      <ControlsLocale>
        <ToastOutlet />
        <AppRouter>
          <NavigationHistoryProvider>
            <App errors={errors} />
          </NavigationHistoryProvider>
        </AppRouter>
        <AlertPortal />
      </ControlsLocale>
    </Provider>
  </RootBoundary>
)
