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
  getShownChanges,
  isAnswered,
  isQueued,
  readWaitingWork,
  type WaitingWork,
} from './waitingWork'

const findById = <Item extends { id: string }>(items: Item[] | undefined, id: string | undefined) =>
  items?.find(item => item.id === id)

type Subject = Pick<AuditInvite, 'auditId' | 'locationId'>

/**
 * Resolves with a function that finds the questions and location of an audit in the stored lists, or else as they were
 * at its creation.
 */
async function readContexts() {
  const [audits, locations] = await Promise.all([
    readKeptList<Audit>(endpoints.getAudits),
    readKeptList<AuditLocation>(endpoints.getLocations),
  ])
  return ({ auditId, locationId }: Subject, { audit, location }: CreationContext = {}): CreationContext => ({
    audit: findById(audits, auditId) ?? audit,
    location: findById(locations, locationId) ?? (location?.id === locationId ? location : undefined),
  })
}

export const findContext = async (creation: CreateAuditRequest) => (await readContexts())(creation)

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

/** Applies what waits on the device to an invite. */
export function withWaitingWork(invite: AuditInvite, work: WaitingWork | undefined): AuditInvite {
  if (!work) return invite
  const isOpen = invite.state === AuditStatus.OPEN
  return {
    ...invite,
    state: isOpen && isAnswered(work) ? AuditStatus.COMPLETED : invite.state,
    ...getShownChanges(work),
    isUnsynchronised: isQueued(work) || !isOpen,
    hasOwnAnswer: work.answers.length > 0 || work.draft !== undefined,
  }
}

type FindContext = Awaited<ReturnType<typeof readContexts>>

/** The audit as it was when the user answered it. */
function findAnsweredSurvey({ inviteId, survey, answers: [newest] }: WaitingWork, findContext: FindContext) {
  if (survey ?? !newest) return survey
  const { auditId, auditName, workOrderId } = newest.data
  const { audit } = findContext({ auditId })
  const questions = audit?.questions ?? []
  return { inviteId, auditId, auditName, workOrderId, questions, state: AuditStatus.OPEN }
}

function findInvite(work: WaitingWork, findContext: FindContext): AuditInvite | undefined {
  const { inviteId, creation, context } = work
  if (creation) return toInvite(inviteId, creation.data, findContext(creation.data, context))
  const survey = findAnsweredSurvey(work, findContext)
  if (!survey) return undefined
  const { auditStream, questions: _questions, ...audit } = survey
  const workOrderLocation = findContext(audit).location?.name
  return { ...audit, id: inviteId, auditStreamType: auditStream, workOrderLocation, dueDate: '' }
}

/** The audits of which something waits on the device, also those that the server doesn't know yet, or not any more. */
export async function readLocalInvites() {
  const [moved, waiting, findContext] = await Promise.all([
    getMovedInvites(),
    readWaitingWork(),
    readContexts(),
  ])
  return [...waiting.values()]
    .filter(({ inviteId }) => !moved[inviteId])
    .flatMap(work => {
      const invite = findInvite(work, findContext)
      return invite ? { ...withWaitingWork(invite, work), isUnsynchronised: true } : []
    })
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

/** Builds an audit from what the device has; undefined if the invite or its questions are missing. */
export async function readLocalSurvey(
  inviteId: string,
  work?: WaitingWork,
): Promise<AuditSurvey | undefined> {
  const findContext = await readContexts()
  if (work?.creation) {
    const context = findContext(work.creation.data, work.context)
    return toSurvey(toInvite(inviteId, work.creation.data, context), context.audit)
  }
  const invites = await readKeptList<AuditInvite>(endpoints.getAuditInvites)
  const invite = findById(invites, inviteId)
  const kept = invite && toSurvey(invite, findContext(invite).audit)
  if (!kept) return work && findAnsweredSurvey(work, findContext)
  // The office may have added some since the user began. Of two with the same id, the last one counts: the one that the
  // user is answering.
  return { ...kept, questions: [...kept.questions, ...(work?.survey?.questions ?? [])] }
}
