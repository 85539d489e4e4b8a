import { AuditStateCacheService } from '@/services/AuditStateCacheService'

/** The server's ids, by the local ids that the audits had on this device. */
export type MovedInvites = Partial<Record<string, string>>

export const MOVED_INVITES = 'movedInvites'

export const getMovedInvites = async () =>
  (await AuditStateCacheService.getInstance().getValue<MovedInvites>(MOVED_INVITES)) ?? {}

/** The server's id of the invite or, as long as there is none, its local one. */
export const getCurrentId = async (inviteId: string) => (await getMovedInvites())[inviteId] ?? inviteId
