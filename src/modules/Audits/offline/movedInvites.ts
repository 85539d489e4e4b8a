import { AuditStateCacheService } from '@/services/AuditStateCacheService'

/** By the id that an audit had on this device: the one that the server has given it. */
export type MovedInvites = Partial<Record<string, string>>

export const MOVED_INVITES = 'movedInvites'

export const getMovedInvites = async () =>
  (await AuditStateCacheService.getInstance().getValue<MovedInvites>(MOVED_INVITES)) ?? {}

/** The id under which the server knows the invite, as far as it knows it. */
export const getCurrentId = async (inviteId: string) => (await getMovedInvites())[inviteId] ?? inviteId
