import type { PluginListenerHandle } from '@capacitor/core'
import { logError } from '@/telemetry/logError'
import type { Unlisten } from '../bridge'

/**
 * Adds a listener to a plugin that may still be loading. The returned function also removes a listener that is still
 * being added.
 */
export function listen(plugin: string, add: () => Promise<PluginListenerHandle>): Unlisten {
  const adding = add()
  adding.catch((error: unknown) => logError(`${plugin} add listener err:`, error))
  return () => {
    adding
      .then(handle => handle.remove())
      .catch((error: unknown) => logError(`${plugin} remove listener err:`, error))
  }
}
