import type { ApiBaseQueryArgs } from '@/api/types'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { logError } from '@/telemetry/logError'
import type { AuditInvite, CreateAuditRequest } from '../types/Audits'
import { ask, CallFailed, type Send } from './server'

/** What went out and may have arrived, by invite; a new audit is recognised by what was sent. */
type UnansweredSends = Partial<Record<string, CreateAuditRequest | true>>

const UNANSWERED_SENDS = 'unansweredSends'

/** Stands for the id of an audit that the server is creating while the user waits. */
export const NEW_AUDIT = 'new audit'

/** What a full device can't note lasts as long as the page: what fills it still has to be sent. */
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

/** To be called before anything goes out, as the phone may not live to see the answer. */
export const noteSending = (id: string, sent: CreateAuditRequest | true) => change({ [id]: sent })

/** The server has answered. */
export const forgetSending = (id: string) => change({ [id]: undefined })

export async function getUnansweredSend(id: string) {
  if (id in unwritten) return unwritten[id]
  const sends = await AuditStateCacheService.getInstance().getValue<UnansweredSends>(UNANSWERED_SENDS)
  return sends?.[id]
}

/** Sends what must not arrive twice. Until its caller has seen to the answer, a note says that it may be there. */
export async function askOnce(
  send: Send,
  request: ApiBaseQueryArgs,
  id: string,
  sent: CreateAuditRequest | true,
) {
  await noteSending(id, sent)
  try {
    return await ask(send, request)
  } catch (error) {
    if (error instanceof CallFailed && error.isRefusal) await forgetSending(id)
    throw error
  }
}

const toSecond = (date: string) => Math.floor(Date.parse(date) / 1000)

/** The audit that has come of a creation whose answer got lost. */
export const findCreated = (invites: AuditInvite[], sent: CreateAuditRequest) =>
  invites.find(
    ({ auditId, locationId, dueDate }) =>
      auditId === sent.auditId &&
      locationId === sent.locationId &&
      toSecond(dueDate) === toSecond(sent.dueDate),
  )
