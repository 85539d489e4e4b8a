/*
 * Runs the app-wide hooks from one place. It reads the site, the user and the language from the
 * store and passes them to the hooks that take them; the error list from the caller goes to the
 * error redirection. The hook returns nothing, so it matters only for what the called hooks do.
 */
import { useTrackPageView } from '@/helpers/hooks/Analytics/useTrackPageView'
import { useAppSelector } from '@/store/hooks'
import { useNetworkStatusListener } from '../../helpers/useNetworkStatusListener'
import { useUrlListener } from '../../helpers/useUrlListener'
import { useErrorRedirection } from '../../hooks/ErrorManagement/useErrorRedirection'
import { useCheckAppUpdate } from '../../hooks/useCheckAppUpdate'
import { useDataTracking } from '../../hooks/useDataTracking'
import { useLegalDocsCheckForUpdates } from '../../hooks/useLegalDocsRefetch'
import { useMetaViewport } from '../../hooks/useMetaViewport'
import { useMsTeamsInitialisation } from '../../hooks/useMsTeamsInitialisation'
import { useNotifications } from '../../hooks/useNotifications'
import { useOtherTabs } from '../../hooks/useOtherTabs'
import { usePhoneServices } from '../../hooks/usePhoneServices'
import { useSiteVisitTracking } from '../../hooks/useSiteVisitTracking'

/** Everything that runs independently of the pages, for as long as the client is open. */
export function useAppServices(errors: string[]) {
  const site = useAppSelector(state => state.Core.context.site)
  // Until the user has a contact id, the hooks below get an empty string instead of undefined;
  // `contract` has no such fallback.
  const { contactId = '', contract } = useAppSelector(state => state.Core.user)
  const language = useAppSelector(state => state.Shared.language.currentLanguageCode)

  // React needs these calls in the same order on every render, so none may be put behind a
  // condition.
  useTrackPageView({ isGlobal: true })
  useNetworkStatusListener()
  useUrlListener()
  useOtherTabs()
  useErrorRedirection(errors)
  useDataTracking()
  useSiteVisitTracking({ contactId, site, contract, language })
  useMetaViewport()
  useCheckAppUpdate({ site, contract })
  useMsTeamsInitialisation()
  useNotifications(contactId)
  useLegalDocsCheckForUpdates()
  usePhoneServices()
}
