import { api, tolvApi } from '@/api/tables'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import type { AppThunk } from '@/store/types'

/** Deletes the user's cached answers and queued writes from the device. */
export async function flushUserData() {
  for (const service of [CacheService, AuditStateCacheService, OfflineQueueService]) {
    try {
      await service.getInstance().flush()
    } catch (error) {
      console.error('Error emptying the local data', error)
    }
  }
}

export const resetEndpointCaches = (): AppThunk => dispatch => {
  dispatch(api.util.resetApiState())
  dispatch(tolvApi.util.resetApiState())
}
