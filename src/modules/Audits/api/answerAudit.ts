import { bridge } from '@/native'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { removeAnsweredDraft } from '../offline/drafts'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import { postAnswer } from '../offline/sendToInvite'
import { type Run, sendWaitingWork } from '../offline/sendWaitingWork'
import { fetchInvites, CallFailed, isInReach, queueWrite, type Send } from '../offline/server'
import { forgetSending, getUnansweredSend, noteSending } from '../offline/unansweredSends'
import { isWaitingCreation, readWaitingWork, removeEntries, type WaitingWork } from '../offline/waitingWork'
import type { AuditSurveyResponse, InviteChange } from '../types/Audits'
import { endpoints, getAddress } from './endpoints'

/** If the audit's creation is still queued, the answer is queued as well, and both are sent together. */
async function queueBesideCreation(answer: AuditSurveyResponse) {
  if (!(await isWaitingCreation(answer.inviteId))) return false
  const entry = { url: getAddress(endpoints.createAuditSurveyResponse), method: 'post', data: answer }
  await OfflineQueueService.getInstance().setValue(crypto.randomUUID(), entry)
  return true
}

/** Who answers an audit whose cancellation was refused wants it to stay. Its new location is sent nevertheless. */
async function dropCancellation({ changes }: WaitingWork) {
  for (const { key } of changes)
    await OfflineQueueService.getInstance().changeValue(key, entry => {
      const { location } = (entry?.data ?? {}) as InviteChange
      return entry && location && { ...entry, data: { location } }
    })
}

/** The server accepts no changes of an answered audit, so they are sent first. Refused ones are skipped. */
async function sendChangesFirst(work: WaitingWork, run: Run) {
  const [failure] = await sendWaitingWork({ ...work, answers: [] }, run)
  if (failure && !failure.isRefusal) throw failure
}

async function sendOrQueue(answer: AuditSurveyResponse, send: Send) {
  if (await queueBesideCreation(answer)) return
  const inviteId = await getCurrentId(answer.inviteId)
  const data = { ...answer, inviteId }
  const waiting = (await readWaitingWork()).get(inviteId)
  if (waiting) await dropCancellation(waiting)
  if (!bridge.network.isConnected()) {
    const survey = waiting?.survey
    await queueWrite(send, { url: endpoints.createAuditSurveyResponse, method: 'POST', data }, survey)
    return
  }
  // A call with photos only times out after minutes, so a small request first checks the connection.
  const hasPhotos = answer.responses.some(({ attachments }) => attachments?.length)
  if (hasPhotos && !(await isInReach(send))) throw new CallFailed()
  // The user may have left the form and come back while the same answer is on its way.
  const isUnderWay = Boolean(await getUnansweredSend(inviteId))
  await oneAtATimeFor(inviteId, async () => {
    if (isUnderWay) await noteSending(inviteId, true)
    const run = { send, getKnownInvites: () => fetchInvites(send) }
    const older = (await readWaitingWork()).get(inviteId)
    if (older) await sendChangesFirst(older, run)
    await postAnswer(data, run)
    await removeEntries(older?.answers ?? [])
    await forgetSending(inviteId)
  })
}

/** Sends the answer. Without a connection, or if the audit itself has not been sent yet, the answer is queued. */
export async function answerAudit(answer: AuditSurveyResponse, send: Send) {
  await sendOrQueue(answer, send)
  await removeAnsweredDraft(answer.inviteId, answer)
}

/** Whether an answer still waits that the user has submitted. */
export const hasQueuedAnswer = async (id: string) =>
  Boolean((await readWaitingWork()).get(await getCurrentId(id))?.answers.length)
