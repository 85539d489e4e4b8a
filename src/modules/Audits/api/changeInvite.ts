import { bridge } from '@/native'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { changeKeptInvite } from '../offline/keptLists'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import { patchInvite } from '../offline/sendToInvite'
import { queueWrite, type Send } from '../offline/server'
import { getUnansweredSend } from '../offline/unansweredSends'
import {
  isCreation,
  joinChanges,
  readWaitingWork,
  removeEntries,
  removeArrived,
} from '../offline/waitingWork'
import {
  AuditStatus,
  type CreateAuditRequest,
  type InviteChange,
  type UpdateAuditInviteStateRequest,
} from '../types/Audits'
import { getAddress, getInvitePath } from './endpoints'

/** The creation is gone from the queue; its answers go too, and the server hears of it if it may have the audit. */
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

/** Changes an audit where it still waits to be created; tells whether it does. */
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
  if (isWaiting && isCancelled) await finishCancelling(id)
  return isWaiting
}

/** Cancels an audit or moves it, wherever it is: in the queue, on the server, or on its way there. */
export async function changeInvite({ id, ...change }: UpdateAuditInviteStateRequest, send: Send) {
  if (await changeWaitingCreation(id, change)) return
  const inviteId = await getCurrentId(id)
  const readChanges = async () => (await readWaitingWork()).get(inviteId)?.changes ?? []
  /** A cancel that still waits is not lost over a new location. */
  const withCancel = (waiting: Awaited<ReturnType<typeof readChanges>>): InviteChange => ({
    state: change.state ?? joinChanges(waiting).state,
    location: change.location,
  })

  if (!bridge.network.isConnected()) {
    const data = withCancel(await readChanges())
    await queueWrite(send, { url: getInvitePath(inviteId), method: 'PATCH', data })
    if (change.state) await changeKeptInvite(inviteId, { state: change.state })
    return
  }
  await oneAtATimeFor(inviteId, async () => {
    const waiting = await readChanges()
    await patchInvite(send, inviteId, withCancel(waiting))
    await removeArrived(waiting)
  })
}
