import { endpoints, getInvitePath } from '../api/endpoints'
import { AuditStatus, type AuditSurveyResponse, type InviteChange } from '../types/Audits'
import { changeKeptInvite, keepAnswered } from './keptLists'
import type { Run } from './sendWaitingWork'
import { ask, CallFailed, type Send } from './server'
import { askOnce, forgetSending, getUnansweredSend } from './unansweredSends'
import {
  joinChanges,
  readAnswer,
  removeAnswers,
  removeArrived,
  toInviteChanges,
  type WaitingWork,
} from './waitingWork'

const isUnknownInvite = (error: unknown) => error instanceof CallFailed && error.status === 404

export async function patchInvite(send: Send, inviteId: string, change: InviteChange) {
  await ask(send, { url: getInvitePath(inviteId), method: 'PATCH', data: change })
  await changeKeptInvite(inviteId, toInviteChanges(change))
}

export async function sendChanges({ inviteId, changes }: WaitingWork, { send }: Run) {
  if (changes.length === 0) return
  const change = joinChanges(changes)
  try {
    await patchInvite(send, inviteId, change)
  } catch (error) {
    // Nobody needs to cancel what the server doesn't have.
    if (!isUnknownInvite(error) || change.state !== AuditStatus.CANCELLED) throw error
  }
  await removeArrived(changes)
}

/** Whether an answer that went out without a word back is there. */
async function hasArrived(inviteId: string, getKnownInvites: Run['getKnownInvites']) {
  if (!(await getUnansweredSend(inviteId))) return false
  return (await getKnownInvites()).some(({ id, state }) => id === inviteId && state === AuditStatus.COMPLETED)
}

/** Brings the answer to the server once, however often it is tried. */
export async function postAnswer(answer: AuditSurveyResponse, { send, getKnownInvites }: Run) {
  const { inviteId } = answer
  if (!(await hasArrived(inviteId, getKnownInvites))) {
    const call = { url: endpoints.createAuditSurveyResponse, method: 'POST', data: answer }
    await askOnce(send, call, inviteId, true)
  }
  await keepAnswered(answer)
}

export async function sendAnswer({ inviteId, answers }: WaitingWork, run: Run) {
  const answer = answers[0] && (await readAnswer(answers[0].key))
  if (!answer) return
  await postAnswer({ ...answer, inviteId }, run)
  await removeAnswers(answers)
  await forgetSending(inviteId)
}
