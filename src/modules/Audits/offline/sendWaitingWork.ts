import type { AuditInvite } from '../types/Audits'
import { sendCreation } from './sendCreation'
import { sendAnswer, sendChanges } from './sendToInvite'
import { CallFailed, type Send } from './server'
import { getUnansweredSend } from './unansweredSends'
import type { WaitingWork } from './waitingWork'

export interface Run {
  send: Send
  /** The invites as the server has them, asked for when an earlier run got no answer. */
  getKnownInvites: () => Promise<AuditInvite[]>
}

/** Sends what waits for one invite, in its order, and returns what was refused; it fails when no answer comes. */
export async function sendWaitingWork(work: WaitingWork, run: Run) {
  const isNew = work.creation || typeof (await getUnansweredSend(work.inviteId)) === 'object'
  const refusals: CallFailed[] = []
  for (const step of isNew ? [sendCreation] : [sendChanges, sendAnswer]) {
    try {
      await step(work, run)
    } catch (error) {
      if (!(error instanceof CallFailed) || error.status === undefined) throw error
      refusals.push(error)
      // What can still arrive goes first: an answered audit moves no more.
      if (!error.isRefusal) break
    }
  }
  return refusals
}
