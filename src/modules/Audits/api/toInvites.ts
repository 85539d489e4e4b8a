import { fillMissing, type ReceivedItem } from '@/helpers/fillMissing'
import { readDateTime } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import { AuditStatus, type AuditInvite } from '../types/Audits'

const EMPTY_INVITE: AuditInvite = { id: '', auditName: '', dueDate: '', state: AuditStatus.OPEN }

function toInvite(received: ReceivedItem<AuditInvite>): AuditInvite {
  const invite = fillMissing(received, EMPTY_INVITE)
  return readDateTime(invite.dueDate) ? invite : { ...invite, dueDate: '' }
}

/** The invites of an answer with all that their tiles need; anything but a list counts as an empty one. */
export const toInvites = (answer: unknown) =>
  readItems(Array.isArray(answer) ? (answer as (ReceivedItem<AuditInvite> | null)[]) : []).map(toInvite)
