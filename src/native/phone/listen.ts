import type { PluginListenerHandle } from '@capacitor/core'
import { logError } from '@/telemetry/logError'
import type { Unlisten } from '../bridge'

/** Listens through a plugin that may still be loading; the returned function ends also a listener on its way. */
export function listen(plugin: string, add: () => Promise<PluginListenerHandle>): Unlisten {
  const adding = add()
  adding.catch((error: unknown) => logError(`${plugin} add listener err:`, error))
  return () => {
    adding
      .then(handle => handle.remove())
      .catch((error: unknown) => logError(`${plugin} remove listener err:`, error))
  }
}
