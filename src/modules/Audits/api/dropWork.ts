import { removeDraft } from '../offline/drafts'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import type { Send } from '../offline/server'
import { forgetSending } from '../offline/unansweredSends'
import { readWaitingWork, removeEntries } from '../offline/waitingWork'
import { AuditStatus, type WorkKind } from '../types/Audits'
import { changeInvite } from './changeInvite'

export interface DropRequest {
  id: string
  /** Missing for a closed audit: all goes that waits of it, as the server takes nothing more. */
  kind?: WorkKind
}

/** Deletes what waits on the device. */
export async function dropWork({ id, kind }: DropRequest, send: Send) {
  if (kind === 'new audit') {
    await changeInvite({ id, state: AuditStatus.CANCELLED }, send)
    return
  }
  const inviteId = await getCurrentId(id)
  await oneAtATimeFor(inviteId, async () => {
    const { answers = [], changes = [] } = (await readWaitingWork()).get(inviteId) ?? {}
    if (kind !== 'answer') await removeEntries(changes)
    if (kind === 'cancellation' || kind === 'new location') return
    await removeEntries(answers)
    await removeDraft(inviteId)
    await forgetSending(inviteId)
  })
}
