import { endpoints } from '../api/endpoints'
import {
  AuditStatus,
  type Audit,
  type AuditInvite,
  type AuditLocation,
  type AuditSurvey,
  type CreateAuditRequest,
} from '../types/Audits'
import { readKeptList } from './keptLists'
import { getMovedInvites } from './movedInvites'
import { joinChanges, readWaitingWork, toInviteChanges, type WaitingWork } from './waitingWork'

const findById = <Item extends { id: string }>(items: Item[] | undefined, id: string | undefined) =>
  items?.find(item => item.id === id)

/** Shows an audit that was created here like one that the server lists. */
export function toInvite(
  id: string,
  creation: CreateAuditRequest,
  audits: Audit[] | undefined,
  locations: AuditLocation[] | undefined,
): AuditInvite {
  const audit = findById(audits, creation.auditId)
  const { auditId, locationId, assetId, assetName, dueDate } = creation
  return {
    id,
    auditId,
    auditName: audit?.name ?? '',
    auditStreamType: audit?.auditStreamName,
    workOrderNumber: '',
    workOrderLocation: findById(locations, locationId)?.name,
    locationId,
    assetId,
    assetName,
    dueDate,
    state: AuditStatus.OPEN,
  }
}

/** Marks an invite with what the device still has to tell the server about it. */
export function withWaitingWork(invite: AuditInvite, work: WaitingWork | undefined): AuditInvite {
  if (!work) return invite
  const state = work.answers.length > 0 ? AuditStatus.COMPLETED : invite.state
  return { ...invite, state, ...toInviteChanges(joinChanges(work.changes)), isUnsynchronised: true }
}

/** The audits that were created here and that the server doesn't know yet. */
export async function readLocalInvites() {
  const moved = await getMovedInvites()
  const waiting = [...(await readWaitingWork()).values()].filter(
    ({ creation, inviteId }) => creation && !moved[inviteId],
  )
  if (waiting.length === 0) return []
  const [audits, locations] = await Promise.all([
    readKeptList<Audit>(endpoints.getAudits),
    readKeptList<AuditLocation>(endpoints.getLocations),
  ])
  return waiting.map(work =>
    withWaitingWork(toInvite(work.inviteId, work.creation!, audits, locations), work),
  )
}

/** Makes an invite and its questions of what the device keeps; nothing when it lacks either. */
export async function readLocalSurvey(
  inviteId: string,
  creation?: CreateAuditRequest,
): Promise<AuditSurvey | undefined> {
  const [audits, invites] = await Promise.all([
    readKeptList<Audit>(endpoints.getAudits),
    readKeptList<AuditInvite>(endpoints.getAuditInvites),
  ])
  const invite = creation ? toInvite(inviteId, creation, audits, []) : findById(invites, inviteId)
  const audit = findById(audits, invite?.auditId)
  if (!invite || !Array.isArray(audit?.questions)) return undefined
  const { workOrderId, workOrderNumber, locationId, assetId, assetName, state, response } = invite
  return {
    inviteId,
    auditId: audit.id,
    auditName: audit.name,
    auditStream: audit.auditStreamName,
    questions: audit.questions,
    workOrderId,
    workOrderNumber,
    locationId,
    assetId,
    assetName,
    // An accepted answer counts, whatever state the list had at that moment.
    state: response?.responses?.length ? AuditStatus.COMPLETED : state,
    response,
  }
}
