/*
 * Turns a server's answer into a list of invites: each item is filled up from an empty, open
 * invite, so later code can rely on its basic values.
 */
import { fillMissing, type ReceivedItem } from '@/helpers/fillMissing'
import { readDateTime } from '@/helpers/readDateTime'
import { toItems } from '../helpers/toItems'
import { AuditStatus, type AuditInvite } from '../types/Audits'

const EMPTY_INVITE: AuditInvite = { id: '', auditName: '', dueDate: '', state: AuditStatus.OPEN }

function toInvite(received: ReceivedItem<AuditInvite>): AuditInvite {
  const invite = fillMissing(received, EMPTY_INVITE)
  // An unreadable due date becomes an empty string.
  return readDateTime(invite.dueDate) ? invite : { ...invite, dueDate: '' }
}

export const toInvites = (answer: unknown) => toItems<ReceivedItem<AuditInvite>>(answer).map(toInvite)
