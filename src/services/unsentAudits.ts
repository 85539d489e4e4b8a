import { AuditStateCacheService } from './AuditStateCacheService'
import { OfflineQueueService } from './OfflineQueueService'

/** Whether the device has any work on audits that the server has not, half-filled forms included. */
export async function hasUnsentAudits() {
  const [queued, unfinished] = await Promise.all([
    OfflineQueueService.getInstance().getAll(),
    AuditStateCacheService.getInstance().getOutlines(),
  ])
  return queued.length + unfinished.length > 0
}
