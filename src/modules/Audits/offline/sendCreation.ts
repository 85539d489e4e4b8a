import type { ApiBaseQueryArgs } from '@/api/types'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { endpoints, getAddress, getInvitePath } from '../api/endpoints'
import type {
  AuditInviteLocation,
  AuditSurveyResponse,
  CreateAndRespondAuditRequest,
  CreateAuditRequest,
} from '../types/Audits'
import { moveDraft, removeAnsweredDraft } from './drafts'
import { getMovedInvites } from './movedInvites'
import type { Run } from './sendWaitingWork'
import { CallFailed, type Send } from './server'
import { callServerOnce, findCreated, forgetSending, getUnansweredSend, noteSending } from './unansweredSends'
import { getNextAnswer, isCreation, readAnswer, removeEntries, type WaitingWork } from './waitingWork'

/** The audit's new location, if the user has changed it since the creation was sent. */
function findMove(sent: CreateAuditRequest, now: CreateAuditRequest): AuditInviteLocation | undefined {
  const { workOrderId, locationId, workOrderLocation, assetId = '', assetName = '' } = now
  const stands =
    locationId === sent.locationId && assetId === (sent.assetId ?? '') && assetName === (sent.assetName ?? '')
  return stands ? undefined : { workOrderId, locationId, workOrderLocation, assetId, assetName }
}

/** Moves the draft and the queued changes of the audit to the server's id. */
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

/** Creates the audit, and resolves with the server's id. */
export async function create(
  call: ApiBaseQueryArgs,
  localId: string,
  creation: CreateAuditRequest,
  send: Send,
) {
  const created = (await callServerOnce(send, call, localId, creation)) as { id?: string } | null
  // The creation stays noted as unanswered, as the server may have carried it out.
  if (!created?.id) throw new CallFailed(500)
  return created.id
}

/** Creates an audit, with its answer if there is one, unless an earlier attempt has succeeded. */
export async function sendCreation(work: WaitingWork, { send, getKnownInvites }: Run) {
  const { inviteId, answers } = work
  const creation = work.creation?.data
  const noted = await getUnansweredSend(inviteId)
  // An earlier attempt is unknown if the device's storage was full.
  const earlier = typeof noted === 'object' ? noted : creation
  if (earlier) {
    const moved = await getMovedInvites()
    const serverId = moved[inviteId] ?? findCreated(await getKnownInvites(), earlier)?.id
    if (serverId) {
      // The answer may have arrived with the creation; the next step checks that.
      await noteSending(serverId, true)
      await adopt(inviteId, serverId, earlier)
      return
    }
  }
  if (!creation) {
    // The user has cancelled the audit after an attempt that did not reach the server.
    await OfflineQueueService.getInstance().remove(inviteId)
    await forgetSending(inviteId)
    return
  }

  const next = getNextAnswer(work)
  const answer = next && (await readAnswer(next.key))
  await noteSending(inviteId, creation)
  const entry = await OfflineQueueService.getInstance().getValue(inviteId)
  if (!entry || !isCreation(entry)) {
    await forgetSending(inviteId)
    return
  }
  const created = await create(toCall(creation, answer), inviteId, creation, send)
  if (answer) {
    await removeEntries(answers)
    await removeAnsweredDraft(inviteId, answer)
  }
  await adopt(inviteId, created, creation)
}
