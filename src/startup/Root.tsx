import { Provider } from 'react-redux'
import { AlertPortal } from '@/components/molecules/Alert/AlertPortal'
import { NavigationHistoryProvider } from '@/helpers/hooks/useNavigationHistory'
import { App } from '@/modules/Core/components/App/App'
import type { AppStore } from '@/store/types'
import { ToastOutlet } from '@/telemetry/ToastOutlet'
import { AppRouter } from './AppRouter'
import { ControlsLocale } from './ControlsLocale'

export const Root = ({ store, errors }: { store: AppStore; errors: string[] }) => (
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
)
