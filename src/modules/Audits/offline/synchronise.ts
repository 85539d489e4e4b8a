import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { CacheService } from '@/services/CacheService'
import { endpoints, getAddress, referenceLists } from '../api/endpoints'
import type { AuditInvite } from '../types/Audits'
import { oneAtATime, oneAtATimeFor } from './oneAtATime'
import { sendWaitingWork } from './sendWaitingWork'
import { ask, askForInvites, CallFailed, isInReach, type Send } from './server'
import { readWaitingWork } from './waitingWork'

/** Asks for the invites once, or again where that has failed. */
function rememberInvites(send: Send) {
  let known: Promise<AuditInvite[]> | undefined
  return () => {
    const asking = (known ??= askForInvites(send))
    asking.catch(() => (known = undefined))
    return asking
  }
}

/**
 * Sends all that waits, invite by invite, and what is added meanwhile. What doesn't get through stays and blocks no
 * other; where nothing does, the rest waits for the next run.
 */
async function sendQueue(send: Send) {
  const run = { send, getKnownInvites: rememberInvites(send) }
  const tried = new Set<string>()
  const failures: unknown[] = []

  for (;;) {
    const inviteId = [...(await readWaitingWork()).keys()].find(id => !tried.has(id))
    if (!inviteId) return failures
    tried.add(inviteId)
    try {
      await oneAtATimeFor(inviteId, async () => {
        // Something newer may have gone out while this one waited for its turn.
        const work = (await readWaitingWork()).get(inviteId)
        if (work) failures.push(...(await sendWaitingWork(work, run)))
      })
    } catch (error) {
      if (!(await isInReach(send))) throw error
      failures.push(error)
    }
  }
}

/** Keeps what the next time without a connection needs. */
async function refreshKeptLists(send: Send) {
  const cache = CacheService.getInstance()
  const isStillWanted = cache.watch()
  const keep = async (path: string, asking: Promise<unknown>) => {
    const list = await asking
    if (isStillWanted()) await cache.setValue(getAddress(path), list ?? [], OFFLINE_CACHE_TTL)
  }
  await Promise.all([
    keep(endpoints.getAuditInvites, askForInvites(send)),
    ...referenceLists.map(path => keep(path, ask(send, { url: path, method: 'GET' }))),
  ])
}

/** Brings the device and the server together; it fails when anything has not arrived. */
export const synchronise = (send: Send) =>
  oneAtATime('audits synchronisation', async () => {
    if (!(await isInReach(send))) throw new CallFailed()
    const [failure] = await sendQueue(send)
    await refreshKeptLists(send)
    if (failure) throw failure
  })
