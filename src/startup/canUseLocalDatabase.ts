const PROBE = 'validate-browser-context-for-indexeddb-analytics-module'

/** Private windows and locked-down browsers refuse the local database; a probe of its own tells. */
export const canUseLocalDatabase = () =>
  new Promise<boolean>(resolve => {
    try {
      const request = indexedDB.open(PROBE)
      let isNew = false
      request.addEventListener('upgradeneeded', () => (isNew = true))
      request.addEventListener('error', () => resolve(false))
      request.addEventListener('success', () => {
        request.result.close()
        if (isNew) indexedDB.deleteDatabase(PROBE)
        resolve(true)
      })
    } catch {
      resolve(false)
    }
  })
