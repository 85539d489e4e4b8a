import { bridge } from '@/native'
import { removeDraft } from '../offline/drafts'
import { addKeptInvite } from '../offline/keptLists'
import { findContext, toInvite } from '../offline/localAudits'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import { postAnswer } from '../offline/sendToInvite'
import { type Run, sendWaitingWork } from '../offline/sendWaitingWork'
import { fetchInvites, CallFailed, isInReach, queueWrite, type Send } from '../offline/server'
import { forgetSending } from '../offline/unansweredSends'
import { isWaitingCreation, readWaitingWork, removeEntries, type WaitingWork } from '../offline/waitingWork'
import type { AuditSurveyResponse } from '../types/Audits'
import { endpoints } from './endpoints'

/** Creates an audit on the server that only exists on this device, so that it can be answered there. */
const sendCreationFirst = (localId: string, run: Run) =>
  oneAtATimeFor(localId, async () => {
    const work = (await readWaitingWork()).get(localId)
    if (!work?.creation) return
    const [failure] = await sendWaitingWork({ ...work, answers: [] }, run)
    if (failure) throw failure
    const context = await findContext(work.creation, work.context)
    await addKeptInvite(toInvite(await getCurrentId(localId), work.creation, context))
  })

/** The server accepts no changes of an answered audit, so they are sent first. Refused ones are skipped. */
async function sendChangesFirst(work: WaitingWork, run: Run) {
  const [failure] = await sendWaitingWork({ ...work, answers: [] }, run)
  if (failure && !failure.isRefusal) throw failure
}

/** Sends the answer or, without a connection, queues it. */
export async function answerAudit(answer: AuditSurveyResponse, send: Send) {
  const isConnected = bridge.network.isConnected()
  const run = { send, getKnownInvites: () => fetchInvites(send) }
  if (isConnected && (await isWaitingCreation(answer.inviteId))) await sendCreationFirst(answer.inviteId, run)

  const inviteId = await getCurrentId(answer.inviteId)
  const data = { ...answer, inviteId }
  if (!isConnected) {
    await queueWrite(send, { url: endpoints.createAuditSurveyResponse, method: 'POST', data })
    return
  }
  // A call with photos only times out after minutes, so a small request first checks the connection.
  const hasPhotos = answer.responses.some(({ attachments }) => attachments?.length)
  if (hasPhotos && !(await isInReach(send))) throw new CallFailed()
  await oneAtATimeFor(inviteId, async () => {
    const older = (await readWaitingWork()).get(inviteId)
    if (older) await sendChangesFirst(older, run)
    await postAnswer(data, run)
    await removeEntries(older?.answers ?? [])
    await forgetSending(inviteId)
  })
}

/** Deletes an answer that the server no longer accepts, with its draft and the audit's queued changes. */
export async function dropAnswer(id: string) {
  const inviteId = await getCurrentId(id)
  const { answers = [], changes = [] } = (await readWaitingWork()).get(inviteId) ?? {}
  await removeEntries([...answers, ...changes])
  await removeDraft(inviteId)
  await forgetSending(inviteId)
}
