import type { ApiBaseQueryArgs } from '@/api/types'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { logError } from '@/telemetry/logError'
import type { AuditInvite, CreateAuditRequest } from '../types/Audits'
import { callServer, CallFailed, type Send } from './server'

/**
 * The calls without an answer, which may have succeeded, by invite. A creation is stored with its payload, by
 * which the new audit can be recognised.
 */
type UnansweredSends = Partial<Record<string, CreateAuditRequest | true>>

const UNANSWERED_SENDS = 'unansweredSends'

/** The key for an audit that is being created while the user waits, as it has no id yet. */
export const NEW_AUDIT = 'new audit'

/** Notes that a full storage refuses are kept in memory. The queued work that fills it must still be sent. */
let unwritten: UnansweredSends = {}

async function change(changes: UnansweredSends) {
  const cache = AuditStateCacheService.getInstance()
  try {
    await cache.changeValue<UnansweredSends>(UNANSWERED_SENDS, sends => ({
      ...sends,
      ...unwritten,
      ...changes,
    }))
    unwritten = {}
  } catch (error) {
    logError('What is sent could not be noted', error)
    unwritten = { ...unwritten, ...changes }
  }
}

/** To be called before sending, as the phone may close the app before the answer arrives. */
export const noteSending = (id: string, sent: CreateAuditRequest | true) => change({ [id]: sent })

/** To be called when the server has answered. */
export const forgetSending = (id: string) => change({ [id]: undefined })

export async function getUnansweredSend(id: string) {
  if (id in unwritten) return unwritten[id]
  const sends = await AuditStateCacheService.getInstance().getValue<UnansweredSends>(UNANSWERED_SENDS)
  return sends?.[id]
}

/** Sends a call that must not be repeated blindly. It stays noted until the caller has handled the answer. */
export async function callServerOnce(
  send: Send,
  request: ApiBaseQueryArgs,
  id: string,
  sent: CreateAuditRequest | true,
) {
  await noteSending(id, sent)
  try {
    return await callServer(send, request)
  } catch (error) {
    if (error instanceof CallFailed && error.isUndone) await forgetSending(id)
    throw error
  }
}

const toSecond = (date: string) => Math.floor(Date.parse(date) / 1000)

/** Finds the audit that resulted from a creation whose answer was lost. */
export const findCreated = (invites: AuditInvite[], sent: CreateAuditRequest) =>
  invites.find(
    ({ auditId, locationId, dueDate }) =>
      auditId === sent.auditId &&
      locationId === sent.locationId &&
      toSecond(dueDate) === toSecond(sent.dueDate),
  )
