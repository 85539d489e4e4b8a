import { lazyScreens } from '@/helpers/lazyScreen'
import { moduleScreens } from '@/modules/Core/components/Child/moduleScreens'
import { findModule } from '@/modules/config/findModule'
import { serviceTypes } from '@/modules/config/serviceTypes'
import { bridge } from '@/native'
import type { AppStore } from '@/store/types'
import { afterFirstScreen } from '@/telemetry/lateClient'

const untilIdle = () =>
  new Promise(resolve => {
    if ('requestIdleCallback' in window) requestIdleCallback(resolve)
    else setTimeout(resolve, 200)
  })

/** Preloading costs no network in the phone app, and in a browser once the service worker has cached the files. */
const areFilesOnDevice = async () =>
  bridge.isNative() || Boolean((await navigator.serviceWorker?.ready)?.active)

/** Preloads the screens of the site's services while the user looks at the first page, so that they open at once. */
export async function preloadScreens({ getState }: AppStore) {
  await afterFirstScreen()
  if (!(await areFilesOnDevice())) return
  const countBefore = lazyScreens.length
  const { list: services } = getState().Core.services
  for (const { name } of services) {
    const choice = findModule(serviceTypes[name]?.path.slice(1) ?? '', services)
    if (typeof choice === 'string') continue
    await untilIdle()
    await moduleScreens[choice.moduleId]?.preload().catch(() => undefined)
  }
  // Loading a module's first file has added its own screens to the list.
  for (const screen of lazyScreens.slice(countBefore)) {
    await untilIdle()
    await screen.preload().catch(() => undefined)
  }
}
