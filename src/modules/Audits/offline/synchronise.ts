import { OFFLINE_CACHE_TTL } from '@/config/constants'
import { CacheService } from '@/services/CacheService'
import { endpoints, getAddress, referenceLists } from '../api/endpoints'
import type { AuditInvite } from '../types/Audits'
import { oneAtATime, oneAtATimeFor } from './oneAtATime'
import { sendWaitingWork } from './sendWaitingWork'
import { ask, askForInvites, type Send } from './server'
import { readWaitingWork } from './waitingWork'

/**
 * Sends all that waits, invite by invite, and what is added meanwhile. What the server refuses stays and blocks no
 * other; without an answer the rest waits for the next run.
 */
async function sendQueue(send: Send) {
  let known: Promise<AuditInvite[]> | undefined
  const getKnownInvites = () => (known ??= askForInvites(send))
  const tried = new Set<string>()
  const refusals: unknown[] = []

  for (;;) {
    const inviteId = [...(await readWaitingWork()).keys()].find(id => !tried.has(id))
    if (!inviteId) return refusals
    tried.add(inviteId)
    await oneAtATimeFor(inviteId, async () => {
      // Something newer may have gone out while this one waited for its turn.
      const work = (await readWaitingWork()).get(inviteId)
      if (work) refusals.push(...(await sendWaitingWork(work, { send, getKnownInvites })))
    })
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
    const [refusal] = await sendQueue(send)
    await refreshKeptLists(send)
    if (refusal) throw refusal
  })
