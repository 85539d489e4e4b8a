import { removeDraft } from '../offline/drafts'
import { getCurrentId } from '../offline/movedInvites'
import { oneAtATimeFor } from '../offline/oneAtATime'
import type { Send } from '../offline/server'
import { forgetSending } from '../offline/unansweredSends'
import { readWaitingWork, removeEntries } from '../offline/waitingWork'
import { AuditStatus, type Waiting } from '../types/Audits'
import { changeInvite } from './changeInvite'

export interface DropRequest {
  id: string
  kind: Waiting['kind']
}

/** Deletes what waits on the device. Changes go with the answer, as the server takes none for an answered audit. */
export async function dropWork({ id, kind }: DropRequest, send: Send) {
  if (kind === 'new audit') {
    await changeInvite({ id, state: AuditStatus.CANCELLED }, send)
    return
  }
  const inviteId = await getCurrentId(id)
  await oneAtATimeFor(inviteId, async () => {
    const { answers = [], changes = [] } = (await readWaitingWork()).get(inviteId) ?? {}
    if (kind === 'cancellation' || kind === 'new location') {
      await removeEntries(changes)
      return
    }
    await removeEntries([...answers, ...changes])
    await removeDraft(inviteId)
    await forgetSending(inviteId)
  })
}
