import type { AuditInvite } from '../types/Audits'
import { noteRefusal } from './refusals'
import { sendCreation } from './sendCreation'
import { isClosed, sendAnswer, sendChanges } from './sendToInvite'
import { CallFailed, type Send } from './server'
import { getUnansweredSend } from './unansweredSends'
import { getNextAnswer, type WaitingWork } from './waitingWork'

export interface Run {
  send: Send
  /** The server's invites, which are requested to find out whether an unanswered call has succeeded. */
  getKnownInvites: () => Promise<AuditInvite[]>
}

/** The queue's keys of what a step sends. */
function getSentKeys(step: typeof sendAnswer, work: WaitingWork) {
  const entries = step === sendChanges ? work.changes : [work.creation, getNextAnswer(work)]
  return entries.flatMap(entry => entry?.key ?? [])
}

/**
 * Sends the queued work for one invite, in order. Resolves with the calls that the server answered with an
 * error, and rejects if there was no answer.
 */
export async function sendWaitingWork(work: WaitingWork, run: Run) {
  const isNew = work.creation || typeof (await getUnansweredSend(work.inviteId)) === 'object'
  const refusals: CallFailed[] = []
  for (const step of isNew ? [sendCreation] : [sendChanges, sendAnswer]) {
    try {
      await step(work, run)
    } catch (error) {
      if (!(error instanceof CallFailed) || error.status === undefined) throw error
      const isRefused = await noteRefusal(getSentKeys(step, work), error)
      // This is no failure that another run could mend: the list shows the audit as closed, with the answer.
      if (isRefused && step === sendAnswer && (await isClosed(work.inviteId, run, error))) break
      refusals.push(error)
      // The answer must wait for a change that may succeed later: an answered audit can't be changed.
      if (!isRefused) break
    }
  }
  return refusals
}
