import { bridge } from '@/native'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { logError } from '@/telemetry/logError'
import { removeDraft } from '../offline/drafts'
import { changeKeptInvite } from '../offline/keptLists'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import { forgetRefusal } from '../offline/refusals'
import { patchInvite } from '../offline/sendToInvite'
import { queueWrite, type Send } from '../offline/server'
import { getUnansweredSend } from '../offline/unansweredSends'
import {
  getShownChanges,
  isCreation,
  readWaitingWork,
  removeEntries,
  removeArrived,
  type WaitingWork,
} from '../offline/waitingWork'
import {
  AuditStatus,
  type CreateAuditRequest,
  type InviteChange,
  type UpdateAuditInviteStateRequest,
} from '../types/Audits'
import { getAddress, getInvitePath } from './endpoints'

/**
 * Runs after an audit's creation was removed from the queue. If it may have reached the server, a cancellation is
 * queued.
 */
async function finishCancelling(id: string) {
  const isOnItsWay = Boolean(await getUnansweredSend(id)) || (await getCurrentId(id)) !== id
  if (!isOnItsWay) return
  await OfflineQueueService.getInstance().setValue(id, {
    url: getAddress(getInvitePath(id)),
    method: 'patch',
    data: { state: AuditStatus.CANCELLED },
  })
}

/** Changes an audit whose creation is still queued. Resolves with false if that isn't so. */
async function changeWaitingCreation(id: string, { state, location }: InviteChange) {
  const isCancelled = state === AuditStatus.CANCELLED
  let isWaiting = false
  await OfflineQueueService.getInstance().changeValue(id, entry => {
    isWaiting = entry !== undefined && isCreation(entry)
    if (!entry || !isWaiting) return entry
    return isCancelled
      ? undefined
      : { ...entry, data: { ...(entry.data as CreateAuditRequest), ...location } }
  })
  if (isWaiting) await forgetRefusal(id)
  if (isWaiting && isCancelled) await finishCancelling(id)
  return isWaiting
}

async function sendOrQueue({ id, ...change }: UpdateAuditInviteStateRequest, send: Send) {
  if (await changeWaitingCreation(id, change)) return
  const inviteId = await getCurrentId(id)
  const readChanges = async () => (await readWaitingWork()).get(inviteId)?.changes ?? []
  /** Keeps a queued cancellation when the location changes. Who moves an audit after a refused one wants it to stay. */
  const withCancel = (changes: WaitingWork['changes']): InviteChange => ({
    state: change.state ?? getShownChanges({ changes }).state,
    location: change.location,
  })

  if (!bridge.network.isConnected()) {
    const data = withCancel(await readChanges())
    await queueWrite(send, { url: getInvitePath(inviteId), method: 'PATCH', data })
    await forgetRefusal(inviteId)
    if (change.state) await changeKeptInvite(inviteId, { state: change.state })
    return
  }
  await oneAtATimeFor(inviteId, async () => {
    const waiting = await readChanges()
    await patchInvite(send, inviteId, withCancel(waiting))
    await removeArrived(waiting)
  })
}

/** A cancelled audit takes no answer, whether half-filled or waiting in the queue. */
async function dropAnswers(id: string) {
  const inviteId = await getCurrentId(id)
  await removeEntries((await readWaitingWork()).get(inviteId)?.answers ?? [])
  await removeDraft(inviteId)
}

/** Cancels an audit or changes its location, whether it is queued, on the server, or on its way there. */
export async function changeInvite(request: UpdateAuditInviteStateRequest, send: Send) {
  await sendOrQueue(request, send)
  if (request.state !== AuditStatus.CANCELLED) return
  await dropAnswers(request.id).catch((error: unknown) =>
    logError('The answers to a cancelled audit could not be removed', error),
  )
}
