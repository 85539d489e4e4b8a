import { endpoints, getInvitePath } from '../api/endpoints'
import { isSameAnswer } from '../helpers/isSameAnswer'
import { AuditStatus, type AuditSurveyResponse, type InviteChange } from '../types/Audits'
import { removeAnsweredDraft } from './drafts'
import { changeKeptInvite, keepAnswered, removeKeptInvite } from './keptLists'
import type { Run } from './sendWaitingWork'
import { callServer, CallFailed, type Send } from './server'
import { callServerOnce, forgetSending, getUnansweredSend } from './unansweredSends'
import {
  getNextAnswer,
  joinChanges,
  readAnswer,
  removeEntries,
  removeArrived,
  toInviteChanges,
  type WaitingWork,
} from './waitingWork'

const CONFLICT = 409

const isRefusal = (error: unknown) => error instanceof CallFailed && error.isRefusal
const isUnknownInvite = (error: unknown) => error instanceof CallFailed && error.status === 404

export async function patchInvite(send: Send, inviteId: string, change: InviteChange) {
  try {
    await callServer(send, { url: getInvitePath(inviteId), method: 'PATCH', data: change })
  } catch (error) {
    // An audit that the server doesn't have needs no cancellation.
    if (!isUnknownInvite(error) || change.state !== AuditStatus.CANCELLED) throw error
  }
  await changeKeptInvite(inviteId, toInviteChanges(change))
}

/** Whether the audit takes nothing more, because it has been answered, cancelled or removed. */
export async function isClosed(inviteId: string, { getKnownInvites }: Run, error?: unknown) {
  const invite = (await getKnownInvites()).find(({ id }) => id === inviteId)
  return invite ? invite.state !== AuditStatus.OPEN : isUnknownInvite(error)
}

export async function sendChanges({ inviteId, changes }: WaitingWork, run: Run) {
  if (changes.length === 0) return
  try {
    await patchInvite(run.send, inviteId, joinChanges(changes))
  } catch (error) {
    // Another attempt would fail as well.
    if (isRefusal(error) && (await isClosed(inviteId, run, error))) await removeArrived(changes)
    throw error
  }
  await removeArrived(changes)
}

/** Whether the server already has this answer. Throws if it has a colleague's instead. */
async function hasArrived({ inviteId, responses }: AuditSurveyResponse, { getKnownInvites }: Run) {
  const invite = (await getKnownInvites()).find(({ id }) => id === inviteId)
  if (invite?.state !== AuditStatus.COMPLETED) return false
  if (isSameAnswer(invite.response?.responses, responses)) return true
  throw new CallFailed(CONFLICT)
}

/** Sends the answer, unless an earlier attempt has succeeded. */
export async function postAnswer(answer: AuditSurveyResponse, run: Run) {
  const { inviteId } = answer
  const isDoubtful = Boolean(await getUnansweredSend(inviteId))
  if (!isDoubtful || !(await hasArrived(answer, run))) {
    const call = { url: endpoints.createAuditSurveyResponse, method: 'POST', data: answer }
    try {
      await callServerOnce(run.send, call, inviteId, true)
    } catch (error) {
      // The audit's page would otherwise offer to submit the answer again.
      if (isUnknownInvite(error)) await removeKeptInvite(inviteId)
      // An earlier attempt is unknown if the device's storage was full.
      if (!isRefusal(error) || !(await hasArrived(answer, run))) throw error
    }
  }
  await keepAnswered(answer)
}

export async function sendAnswer(work: WaitingWork, run: Run) {
  const { inviteId, answers } = work
  const next = getNextAnswer(work)
  // Its photos would be sent in vain with every run.
  if (!next || (next.isRefused && (await isClosed(inviteId, run)))) return
  const answer = await readAnswer(next.key)
  if (!answer) return
  await postAnswer({ ...answer, inviteId }, run)
  await removeEntries(answers)
  await removeAnsweredDraft(inviteId, answer)
  await forgetSending(inviteId)
}
