import type { AuditInvite } from '../types/Audits'
import { noteRefusedAnswer } from './refusedAnswers'
import { sendCreation } from './sendCreation'
import { sendAnswer, sendChanges } from './sendToInvite'
import { CallFailed, type Send } from './server'
import { getUnansweredSend } from './unansweredSends'
import type { WaitingWork } from './waitingWork'

export interface Run {
  send: Send
  /** The server's invites, which are requested to find out whether an unanswered call has succeeded. */
  getKnownInvites: () => Promise<AuditInvite[]>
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
      refusals.push(error)
      const [answer] = work.answers
      if (answer && error.isRefusal && step !== sendChanges) await noteRefusedAnswer(answer.key)
      // The answer must wait for a change that may succeed later: an answered audit can't be changed.
      if (!error.isRefusal) break
    }
  }
  return refusals
}
