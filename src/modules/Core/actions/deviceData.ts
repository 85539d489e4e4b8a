import { api, tolvApi } from '@/api/tables'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { CacheService } from '@/services/CacheService'
import { readInTime } from '@/services/deviceDatabase'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import type { AppThunk } from '@/store/types'
import { dismissUsersToasts } from '@/telemetry/toast'

/**
 * Deletes the user's cached answers and queued writes from the device, and takes their notices off the screen. Waits for
 * a slow database only for a while. All is asked for at once, so that it still comes before what the next user stores.
 */
export async function flushUserData() {
  dismissUsersToasts()
  const services = [CacheService, AuditStateCacheService, OfflineQueueService]
  const emptying = services.map(async service => {
    try {
      await service.getInstance().flush()
    } catch (error) {
      console.error('Error emptying the local data', error)
    }
  })
  await readInTime(Promise.all(emptying))
}

export const resetEndpointCaches = (): AppThunk => dispatch => {
  dispatch(api.util.resetApiState())
  dispatch(tolvApi.util.resetApiState())
}
