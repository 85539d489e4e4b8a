import type { ApiBaseQueryArgs } from '@/api/types'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { endpoints, getAddress, getInvitePath } from '../api/endpoints'
import type {
  AuditInviteLocation,
  AuditSurveyResponse,
  CreateAndRespondAuditRequest,
  CreateAuditRequest,
} from '../types/Audits'
import { moveDraft } from './drafts'
import { getMovedInvites } from './movedInvites'
import type { Run } from './sendWaitingWork'
import { CallFailed, type Send } from './server'
import { askOnce, findCreated, forgetSending, getUnansweredSend, noteSending } from './unansweredSends'
import { isCreation, readAnswer, removeEntries, type WaitingWork } from './waitingWork'

/** Where the user has moved the audit to since it was sent. */
function findMove(sent: CreateAuditRequest, now: CreateAuditRequest): AuditInviteLocation | undefined {
  const { workOrderId, locationId, workOrderLocation, assetId = '', assetName = '' } = now
  const stands =
    locationId === sent.locationId && assetId === (sent.assetId ?? '') && assetName === (sent.assetName ?? '')
  return stands ? undefined : { workOrderId, locationId, workOrderLocation, assetId, assetName }
}

/** The audit goes on under the server's id, with its half-filled form and all that was done to it meanwhile. */
async function adopt(localId: string, serverId: string, sent: CreateAuditRequest) {
  await moveDraft(localId, serverId)
  await OfflineQueueService.getInstance().changeValue(localId, entry => {
    if (!entry || !isCreation(entry)) return entry
    const location = findMove(sent, entry.data as CreateAuditRequest)
    return location && { url: getAddress(getInvitePath(serverId)), method: 'patch', data: { location } }
  })
  await forgetSending(localId)
}

function toCall(creation: CreateAuditRequest, answer: AuditSurveyResponse | undefined) {
  if (!answer) return { url: endpoints.createAudit, method: 'POST', data: creation }
  const { locationId, auditId, assetId, assetName, isJointAudit, jointAuditParticipants, dueDate } = creation
  const { auditName, responses } = answer
  const place = { locationId, assetId, assetName }
  const audit = { auditId, auditName, isJointAudit, jointAuditParticipants, dueDate }
  const data: CreateAndRespondAuditRequest = { ...place, ...audit, responses }
  return { url: endpoints.createAndRespondAudit, method: 'POST', data }
}

/** Creates the audit and returns the server's id of it. */
export async function create(
  call: ApiBaseQueryArgs,
  localId: string,
  creation: CreateAuditRequest,
  send: Send,
) {
  const created = (await askOnce(send, call, localId, creation)) as { id?: string } | null
  // The note stays: the server may have created it all the same.
  if (!created?.id) throw new CallFailed(500)
  return created.id
}

/** Creates an audit together with its answer, unless it has arrived before. */
export async function sendCreation(
  { inviteId, creation, answers }: WaitingWork,
  { send, getKnownInvites }: Run,
) {
  const earlier = await getUnansweredSend(inviteId)
  if (typeof earlier === 'object') {
    const moved = await getMovedInvites()
    const serverId = moved[inviteId] ?? findCreated(await getKnownInvites(), earlier)?.id
    if (serverId) {
      // Perhaps it has arrived together with its answer, which the next step then finds there.
      await noteSending(serverId, true)
      await adopt(inviteId, serverId, earlier)
      return
    }
  }
  if (!creation) {
    // Cancelled while it was on its way, and never got there.
    await OfflineQueueService.getInstance().remove(inviteId)
    await forgetSending(inviteId)
    return
  }

  const answer = answers[0] && (await readAnswer(answers[0].key))
  await noteSending(inviteId, creation)
  const entry = await OfflineQueueService.getInstance().getValue(inviteId)
  if (!entry || !isCreation(entry)) {
    await forgetSending(inviteId)
    return
  }
  const created = await create(toCall(creation, answer), inviteId, creation, send)
  if (answer) await removeEntries(answers)
  await adopt(inviteId, created, creation)
}
