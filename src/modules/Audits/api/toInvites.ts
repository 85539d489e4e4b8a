import { AuditStatus, type AuditInvite } from '../types/audits'

type ReceivedInvite = Partial<AuditInvite> & { id: string }

const hasId = (item: unknown): item is ReceivedInvite =>
  typeof item === 'object' && item !== null && 'id' in item && Boolean(item.id)

const isDate = (text: string | undefined): text is string => !Number.isNaN(Date.parse(text ?? ''))

/** The invites of an answer, each once, with all that their tiles need. */
export function toInvites(answer: unknown): AuditInvite[] {
  const received = Array.isArray(answer) ? answer.filter(hasId) : []
  const byId = new Map(received.map(invite => [invite.id, invite]))
  return [...byId.values()].map(invite => ({
    ...invite,
    auditName: invite.auditName ?? '',
    dueDate: isDate(invite.dueDate) ? invite.dueDate : '',
    state: invite.state ?? AuditStatus.OPEN,
  }))
}
