import { bridge } from '@/native'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { removeDraft } from '../offline/drafts'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import { postAnswer } from '../offline/sendToInvite'
import { type Run, sendWaitingWork } from '../offline/sendWaitingWork'
import { fetchInvites, CallFailed, isInReach, queueWrite, type Send } from '../offline/server'
import { forgetSending } from '../offline/unansweredSends'
import { isWaitingCreation, readWaitingWork, removeEntries, type WaitingWork } from '../offline/waitingWork'
import type { AuditSurveyResponse } from '../types/Audits'
import { endpoints, getAddress } from './endpoints'

/** If the audit's creation is still queued, the answer is queued as well, and both are sent together. */
async function queueBesideCreation(answer: AuditSurveyResponse) {
  if (!(await isWaitingCreation(answer.inviteId))) return false
  const entry = { url: getAddress(endpoints.createAuditSurveyResponse), method: 'post', data: answer }
  await OfflineQueueService.getInstance().setValue(crypto.randomUUID(), entry)
  return true
}

/** The server accepts no changes of an answered audit, so they are sent first. Refused ones are skipped. */
async function sendChangesFirst(work: WaitingWork, run: Run) {
  const [failure] = await sendWaitingWork({ ...work, answers: [] }, run)
  if (failure && !failure.isRefusal) throw failure
}

/** Sends the answer or, without a connection, queues it. Resolves with what has happened. */
export async function answerAudit(
  answer: AuditSurveyResponse,
  send: Send,
): Promise<'arrived' | 'waits for a run' | 'waits for a connection'> {
  const isConnected = bridge.network.isConnected()
  if (await queueBesideCreation(answer)) return isConnected ? 'waits for a run' : 'waits for a connection'

  const inviteId = await getCurrentId(answer.inviteId)
  const data = { ...answer, inviteId }
  if (!isConnected) {
    await queueWrite(send, { url: endpoints.createAuditSurveyResponse, method: 'POST', data })
    return 'waits for a connection'
  }
  // A call with photos only times out after minutes, so a small request first checks the connection.
  const hasPhotos = answer.responses.some(({ attachments }) => attachments?.length)
  if (hasPhotos && !(await isInReach(send))) throw new CallFailed()
  await oneAtATimeFor(inviteId, async () => {
    const run = { send, getKnownInvites: () => fetchInvites(send) }
    const older = (await readWaitingWork()).get(inviteId)
    if (older) await sendChangesFirst(older, run)
    await postAnswer(data, run)
    await removeEntries(older?.answers ?? [])
    await forgetSending(inviteId)
  })
  return 'arrived'
}

/** Deletes an answer that the server no longer accepts, with its draft and the audit's queued changes. */
export async function dropAnswer(id: string) {
  const inviteId = await getCurrentId(id)
  const { answers = [], changes = [] } = (await readWaitingWork()).get(inviteId) ?? {}
  await removeEntries([...answers, ...changes])
  await removeDraft(inviteId)
  await forgetSending(inviteId)
}
