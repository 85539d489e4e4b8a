import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { CacheService } from '@/services/CacheService'
import { endpoints, getAddress, referenceLists } from '../api/endpoints'
import type { AuditInvite } from '../types/Audits'
import { oneAtATime, oneAtATimeFor } from './oneAtATime'
import { removeArrivedDrafts } from './removeArrivedDrafts'
import { sendWaitingWork } from './sendWaitingWork'
import { callServer, fetchInvites, CallFailed, isInReach, type Send } from './server'
import { isQueued, readWaitingWork } from './waitingWork'

/** Requests the invites only once, unless that fails. */
function rememberInvites(send: Send) {
  let known: Promise<AuditInvite[]> | undefined
  return () => {
    const response = (known ??= fetchInvites(send))
    response.catch(() => (known = undefined))
    return response
  }
}

/**
 * Sends the queued work, invite by invite, including what is added meanwhile. Work that fails stays queued
 * and doesn't block the rest, unless the server can't be reached at all.
 */
async function sendQueue(send: Send) {
  const run = { send, getKnownInvites: rememberInvites(send) }
  const tried = new Set<string>()
  const failures: unknown[] = []

  for (;;) {
    const untried = [...(await readWaitingWork()).values()].filter(
      work => isQueued(work) && !tried.has(work.inviteId),
    )
    // New audits come first: after an interrupted run, their entry may hold a change for the audit that the server has.
    const next = untried.find(({ creation }) => creation) ?? untried[0]
    if (!next) return failures
    const { inviteId } = next
    tried.add(inviteId)
    try {
      await oneAtATimeFor(inviteId, async () => {
        // Newer work may have been sent while this one was waiting for its turn.
        const work = (await readWaitingWork()).get(inviteId)
        if (work) failures.push(...(await sendWaitingWork(work, run)))
      })
    } catch (error) {
      if (!(await isInReach(send))) throw error
      failures.push(error)
    }
  }
}

/** Stores the lists that offline work needs. */
async function refreshKeptLists(send: Send) {
  const cache = CacheService.getInstance()
  const isStillWanted = cache.watch()
  const keep = async (path: string, response: Promise<unknown>) => {
    const list = await response
    if (isStillWanted()) await cache.setValue(getAddress(path), list ?? [], OFFLINE_CACHE_TTL)
  }
  const invites = fetchInvites(send)
  await Promise.all([
    keep(endpoints.getAuditInvites, invites),
    invites.then(async list => removeArrivedDrafts(list, await readWaitingWork())),
    ...referenceLists.map(path => keep(path, callServer(send, { url: path, method: 'GET' }))),
  ])
}

/** Sends the queued work and refreshes the stored lists. Rejects if anything could not be sent. */
export const synchronise = (send: Send) =>
  oneAtATime('audits synchronisation', async () => {
    if (!(await isInReach(send))) throw new CallFailed()
    const [failure] = await sendQueue(send)
    await refreshKeptLists(send)
    if (failure) throw failure
  })
