import { bridge } from '@/native'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { changeKeptInvite } from '../offline/keptLists'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import { patchInvite } from '../offline/sendToInvite'
import { forgetRefusal } from '../offline/refusals'
import { queueWrite, type Send } from '../offline/server'
import { getUnansweredSend } from '../offline/unansweredSends'
import {
  isCreation,
  joinChanges,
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
 * Runs after an audit's creation was removed from the queue. Removes its answers, too. If the creation may
 * have reached the server, a cancellation is queued.
 */
async function finishCancelling(id: string) {
  const work = [...(await readWaitingWork()).values()]
  await removeEntries(work.flatMap(({ answers }) => answers).filter(({ data }) => data.inviteId === id))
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

/** Cancels an audit, with the answer that waits, or changes its location, whether it is queued, on the server, or on its way there. */
export async function changeInvite({ id, ...change }: UpdateAuditInviteStateRequest, send: Send) {
  if (await changeWaitingCreation(id, change)) return
  const inviteId = await getCurrentId(id)
  const readQueue = async () => (await readWaitingWork()).get(inviteId) ?? { changes: [], answers: [] }
  /** Keeps a queued cancellation when the location changes. */
  const withCancel = (waiting: WaitingWork['changes']): InviteChange => ({
    state: change.state ?? joinChanges(waiting).state,
    location: change.location,
  })

  if (!bridge.network.isConnected()) {
    const { changes, answers } = await readQueue()
    await queueWrite(send, { url: getInvitePath(inviteId), method: 'PATCH', data: withCancel(changes) })
    await forgetRefusal(inviteId)
    if (!change.state) return
    await changeKeptInvite(inviteId, { state: change.state })
    await removeEntries(answers)
    return
  }
  await oneAtATimeFor(inviteId, async () => {
    const { changes, answers } = await readQueue()
    await patchInvite(send, inviteId, withCancel(changes))
    await removeArrived(changes)
    if (change.state) await removeEntries(answers)
  })
}
