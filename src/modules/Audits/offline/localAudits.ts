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
import {
  type CreationContext,
  joinChanges,
  readWaitingWork,
  toInviteChanges,
  type WaitingWork,
} from './waitingWork'

const findById = <Item extends { id: string }>(items: Item[] | undefined, id: string | undefined) =>
  items?.find(item => item.id === id)

/** The questions and location of a new audit, from the stored lists or else as they were at its creation. */
export async function findContext(
  { auditId, locationId }: CreateAuditRequest,
  { audit, location }: CreationContext = {},
): Promise<CreationContext> {
  const [audits, locations] = await Promise.all([
    readKeptList<Audit>(endpoints.getAudits),
    readKeptList<AuditLocation>(endpoints.getLocations),
  ])
  return {
    audit: findById(audits, auditId) ?? audit,
    location: findById(locations, locationId) ?? (location?.id === locationId ? location : undefined),
  }
}

/** Converts an audit that was created on this device to an invite like the server's. */
export function toInvite(
  id: string,
  creation: CreateAuditRequest,
  { audit, location }: CreationContext,
): AuditInvite {
  const { auditId, locationId, assetId, assetName, dueDate } = creation
  return {
    id,
    auditId,
    auditName: audit?.name ?? '',
    auditStreamType: audit?.auditStreamName,
    workOrderNumber: '',
    workOrderLocation: location?.name ?? creation.workOrderLocation,
    locationId,
    assetId,
    assetName,
    dueDate,
    state: AuditStatus.OPEN,
  }
}

/** Applies the queued changes and answer to an invite, and marks it as not synchronised. */
export function withWaitingWork(invite: AuditInvite, work: WaitingWork | undefined): AuditInvite {
  if (!work) return invite
  const isAnswered = work.answers.length > 0 && !work.isRefused
  const state = isAnswered ? AuditStatus.COMPLETED : invite.state
  return { ...invite, state, ...toInviteChanges(joinChanges(work.changes)), isUnsynchronised: true }
}

/** The audits that were created on this device and that the server doesn't know yet. */
export async function readLocalInvites() {
  const moved = await getMovedInvites()
  const waiting = [...(await readWaitingWork()).values()].filter(
    ({ creation, inviteId }) => creation && !moved[inviteId],
  )
  return Promise.all(
    waiting.map(async work => {
      const context = await findContext(work.creation!, work.context)
      return withWaitingWork(toInvite(work.inviteId, work.creation!, context), work)
    }),
  )
}

/** An invite with the questions of its audit; undefined if those are missing. */
function toSurvey(invite: AuditInvite, audit: Audit | undefined): AuditSurvey | undefined {
  if (!Array.isArray(audit?.questions)) return undefined
  const { workOrderId, workOrderNumber, locationId, assetId, assetName, state, response } = invite
  return {
    inviteId: invite.id,
    auditId: audit.id,
    auditName: audit.name,
    auditStream: audit.auditStreamName,
    questions: audit.questions,
    workOrderId,
    workOrderNumber,
    locationId,
    assetId,
    assetName,
    // An accepted answer completes the audit, even if the stored state is older.
    state: response?.responses?.length ? AuditStatus.COMPLETED : state,
    response,
  }
}

/** Builds an audit from the stored lists; undefined if the invite or its questions are missing. */
export async function readLocalSurvey(
  inviteId: string,
  { creation, context }: Partial<WaitingWork> = {},
): Promise<AuditSurvey | undefined> {
  if (creation) {
    const found = await findContext(creation, context)
    return toSurvey(toInvite(inviteId, creation, found), found.audit)
  }
  const [audits, invites] = await Promise.all([
    readKeptList<Audit>(endpoints.getAudits),
    readKeptList<AuditInvite>(endpoints.getAuditInvites),
  ])
  const invite = findById(invites, inviteId)
  return invite && toSurvey(invite, findById(audits, invite.auditId))
}
