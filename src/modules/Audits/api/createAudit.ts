import { bridge } from '@/native'
import { addKeptInvite } from '../offline/keptLists'
import { findContext, toInvite } from '../offline/localAudits'
import { create } from '../offline/sendCreation'
import { fetchInvites, queueWrite, type Send } from '../offline/server'
import {
  findCreated,
  forgetSending,
  getUnansweredSend,
  NEW_AUDIT,
  noteSending,
} from '../offline/unansweredSends'
import { AuditStatus, type CreateAuditRequest } from '../types/Audits'
import { endpoints } from './endpoints'

const withoutMoment = (request: CreateAuditRequest) => JSON.stringify({ ...request, dueDate: '' })

/** An earlier attempt to create the same audit, if it got no answer and may have succeeded. */
async function findEarlierAttempt(request: CreateAuditRequest) {
  const earlier = await getUnansweredSend(NEW_AUDIT)
  const isSame = typeof earlier === 'object' && withoutMoment(earlier) === withoutMoment(request)
  return isSame ? earlier : undefined
}

async function findArrived(earlier: CreateAuditRequest | undefined, send: Send) {
  const invite = earlier && findCreated(await fetchInvites(send), earlier)
  return invite?.state === AuditStatus.OPEN ? invite.id : undefined
}

/** Adds the new audit to the stored list, so that it can be opened offline before the next refetch. */
async function keepCreated(id: string, request: CreateAuditRequest) {
  const invite = toInvite(id, request, await findContext(request))
  if (invite.auditName) await addKeptInvite(invite)
}

/** Resolves with the server's id or, without a connection, with a local one. */
export async function createAudit(request: CreateAuditRequest, send: Send): Promise<{ id: string }> {
  const call = { url: endpoints.createAudit, method: 'POST', data: request }
  const earlier = await findEarlierAttempt(request)
  if (!bridge.network.isConnected()) {
    // The questions and the location are stored with the audit, as a site switch replaces the lists with them.
    const { id } = await queueWrite(send, call, await findContext(request))
    if (earlier) await noteSending(id, earlier)
    await forgetSending(NEW_AUDIT)
    return { id }
  }
  const id = (await findArrived(earlier, send)) ?? (await create(call, NEW_AUDIT, request, send))
  await keepCreated(id, request)
  await forgetSending(NEW_AUDIT)
  return { id }
}
