/*
 * Starts the client: sets up what concerns the whole page, prepares a store from the state of the
 * last visit and renders the app with it. `prepare` begins slow work early and awaits it late, so
 * that reading, requests and file loads overlap. If it rejects, `startFromNothing` supplies an
 * empty store, and rendering goes on from there.
 */
import '@fontsource/open-sans/400.css'
import '@fontsource/open-sans/700.css'
import '@/styles/global.css'
import '@/startup/polyfills'
import { createRoot } from 'react-dom/client'
import { preventLatePrefetch } from '@/api/earlyAnswers'
import { ERROR_CODES, START_UP_PATIENCE } from '@/config/constants'
import { inTime } from '@/helpers/misc/wait'
import { hideWorkplaceLinks } from '@/modules/Core/helpers/hiddenWorkplaceLink'
import { getModuleRegistry } from '@/modules/registry'
import { allowTranslation } from '@/startup/allowTranslation'
import { applyThemeAndTexts } from '@/startup/applyThemeAndTexts'
import { canUseLocalDatabase } from '@/startup/canUseLocalDatabase'
import { checkForcedUpdate } from '@/startup/checkForcedUpdate'
import { followLanguage } from '@/startup/followLanguage'
import { keepPressesOnTheirPage } from '@/startup/keepPressesOnTheirPage'
import { openLoginAtOnce } from '@/startup/openLoginAtOnce'
import { prefetchFirstAnswers } from '@/startup/prefetchFirstAnswers'
import { preloadFirstScreen } from '@/startup/preloadFirstScreen'
import { preloadScreens } from '@/startup/preloadScreens'
import { provideStorage } from '@/startup/provideStorage'
import { refreshUserContext } from '@/startup/refreshUserContext'
import { registerServiceWorker } from '@/startup/registerServiceWorker'
import { reloadForRemovedFiles } from '@/startup/reloadForRemovedFiles'
import { retryAfterReturn } from '@/startup/retryAfterReturn'
import { Root } from '@/startup/Root'
import { readStoredState, trustStoredUser } from '@/startup/storedState'
import { waitForGateway } from '@/startup/waitForGateway'
import { createAppStore } from '@/store/createAppStore'
import { loadConsentScript } from '@/telemetry/consentScript'
import { createLateClient } from '@/telemetry/lateClient'
import { logError } from '@/telemetry/logError'
import { reportPages } from '@/telemetry/reportPages'

async function prepare() {
  provideStorage()
  const reading = readStoredState()
  // Gets a promise of the services, so it can be called before the stored state has been read. The
  // result is awaited only at the end of `prepare`.
  const firstScreen = preloadFirstScreen(reading.then(({ services }) => services))
  const [canKeep, lastVisit] = await Promise.all([canUseLocalDatabase(), reading])
  const store = createAppStore(lastVisit.initialState)
  // Neither this nor the update check is awaited here: both run while the registry is set up, and
  // `waitForGateway` receives their promises.
  const firstAnswers = prefetchFirstAnswers(store)
  const forcedUpdate = checkForcedUpdate(store)

  const registry = getModuleRegistry()
  registry.init()
  await registry.setupFromServices(lastVisit.services)
  await waitForGateway(store, [firstAnswers, forcedUpdate, refreshUserContext(store)])
  trustStoredUser(store, lastVisit)
  followLanguage(store)
  // Rendering waits for `prepare`, so the theme and texts are applied before the first screen is
  // drawn.
  await applyThemeAndTexts(store)
  await inTime(firstScreen, START_UP_PATIENCE)
  // Without a database, every page but the first gives way to the error page.
  if (canKeep) openLoginAtOnce()

  // A missing database doesn't stop the start: the code goes to `Root` along with a working store.
  return { store, errors: canKeep ? [] : [ERROR_CODES.INDEX_DB_SUPPORT] }
}

/** The fallback if the stored state or a first response is broken: the client opens as on a first visit. */
function startFromNothing(error: unknown) {
  logError('The start failed', error)
  return { store: createAppStore(), errors: [] }
}

async function start() {
  // As `prepare` is async, even an error thrown before its first `await` arrives here as a
  // rejection.
  const { store, errors } = await prepare().catch(startFromNothing)
  createRoot(document.getElementById('root')!).render(<Root store={store} errors={errors} />)
  // `render` only schedules its work, so the first screen may not be on the page yet when these
  // calls run.
  void loadConsentScript()
  retryAfterReturn(store)
  void preloadScreens(store)
}

/**
 * The dynamic import lets this code load apart from the entry file. The callback further down
 * receives the module.
 */
const withFocusKeeper = createLateClient(() => import('@/startup/keepFocusNearby'))

// These calls come before `start`, so they have run by the time `prepare` reads the stored state
// or sends a request.
preventLatePrefetch()
hideWorkplaceLinks()
reportPages()
reloadForRemovedFiles()
keepPressesOnTheirPage()
allowTranslation()
registerServiceWorker()
withFocusKeeper(({ keepFocusNearby }) => keepFocusNearby())
void start()
