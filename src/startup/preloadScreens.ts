import { lazyScreens } from '@/helpers/lazyScreen'
import { moduleScreens } from '@/modules/Core/components/Child/moduleScreens'
import { findModule } from '@/modules/config/findModule'
import { serviceTypes } from '@/modules/config/serviceTypes'
import { bridge } from '@/native'
import type { AppStore } from '@/store/types'
import { afterFirstScreen } from '@/telemetry/lateClient'

const quietMoment = () =>
  new Promise(resolve => {
    if ('requestIdleCallback' in window) requestIdleCallback(resolve)
    else setTimeout(resolve, 200)
  })

/** In the app, and once the service worker has them, the client's files cost no network. */
const areFilesOnDevice = async () =>
  bridge.isNative() || Boolean((await navigator.serviceWorker?.ready)?.active)

/** While the user looks at the first page, gets those ready that the site's services have, so that they open at once. */
export async function preloadScreens({ getState }: AppStore) {
  await afterFirstScreen()
  if (!(await areFilesOnDevice())) return
  const others = lazyScreens.length
  const { list: services } = getState().Core.services
  for (const { name } of services) {
    const choice = findModule(serviceTypes[name]?.path.slice(1) ?? '', services)
    if (typeof choice === 'string') continue
    await quietMoment()
    await moduleScreens[choice.moduleId]?.preload().catch(() => undefined)
  }
  // A module's own pages are known once its first file is here.
  for (const screen of lazyScreens.slice(others)) {
    await quietMoment()
    await screen.preload().catch(() => undefined)
  }
}
