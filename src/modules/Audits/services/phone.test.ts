/*
 * Tests what the phone does by itself when the app is paused or resumed: which reminders it
 * schedules or cancels, and whether it synchronises. Both tables describe a situation, put it into
 * the real queue and caches, call the service directly and look at what reached the bridge or the
 * network. The listeners that normally start the services are not covered.
 */
import '@/api/testing/device'
import { network, resetGateway } from '@/api/testing/gateway'
import { signIn } from '@/api/testing/signIn'
import { beforeEach, expect, test, vi } from 'vitest'
import { HOUR, OFFLINE_CACHE_TTL } from '@/config/constants'
import { defaultState } from '@/modules/Core/state/defaultState'
import { SERVICE } from '@/modules/config/services'
import { bridge } from '@/native'
import { AuditStateCacheService } from '@/services/AuditStateCacheService'
import { CacheService } from '@/services/CacheService'
import { OfflineQueueService } from '@/services/OfflineQueueService'
import { createAppStore } from '@/store/createAppStore'
import { endpoints, getAddress } from '../api/endpoints'
import { AuditStatus } from '../types/Audits'
import { updateReminders } from './auditNotifications'
import { synchroniseIfDue } from './auditSynchronisation'

/**
 * Written out again rather than imported, so a changed id in the service makes these tests fail.
 */
const UNSYNCHRONISED = 148_621_353
const OVERDUE = 148_621_354
const queue = OfflineQueueService.getInstance()
const notes = AuditStateCacheService.getInstance()
const cache = CacheService.getInstance()
/**
 * One queued request is enough to count as waiting work.
 */
const waiting = { url: getAddress(endpoints.createAudit), method: 'post', data: {} }

/**
 * Opens a store with the given services and contact, the two things that `hasAudits` reads from
 * it. The defaults describe a user who has audits.
 */
const openClient = (services: string[] = [SERVICE.AUDITS], contactId = 'emma') =>
  createAppStore({
    Core: {
      ...defaultState,
      user: { ...defaultState.user, contactId },
      services: { ...defaultState.services, list: services.map(name => ({ id: name, name })) },
    },
  })

beforeEach(async () => {
  vi.restoreAllMocks()
  for (const method of ['log', 'error'] as const) vi.spyOn(console, method).mockReturnValue()
  resetGateway()
  openClient()
  // The caches are singletons, so entries would otherwise carry over from one row to the next.
  await Promise.all([queue, notes, cache].map(kept => kept.flush()))
  await signIn()
  // Forgets the requests made up to here, since the second table counts any request as a
  // synchronisation.
  network.mockClear()
})

// After the situation come the ids expected to be scheduled and those expected to be cancelled.
// `dueSince` is in hours: 72 lies beyond the limit of two days, 24 within it.
test.each([
  ['nothing left to do', { pending: [UNSYNCHRONISED, OVERDUE] }, [], [UNSYNCHRONISED, OVERDUE]],
  ['an unsent audit', { isWaiting: true }, [UNSYNCHRONISED], []],
  ['an unsent audit that it reminds of already', { isWaiting: true, pending: [UNSYNCHRONISED] }, [], []],
  ['an open audit due three days ago', { dueSince: 72 }, [OVERDUE], []],
  ['an open audit due yesterday', { dueSince: 24, pending: [OVERDUE] }, [], [OVERDUE]],
  ['a completed audit due long ago', { dueSince: 99, state: AuditStatus.COMPLETED }, [], []],
  ['both', { isWaiting: true, dueSince: 72 }, [UNSYNCHRONISED, OVERDUE], []],
])('a phone with %s', async (_, situation, scheduled, cancelled) => {
  const {
    isWaiting,
    pending = [],
    dueSince,
    state = AuditStatus.OPEN,
  } = situation as {
    isWaiting?: boolean
    pending?: number[]
    dueSince?: number
    state?: AuditStatus
  }
  if (isWaiting) await queue.setValue('any', waiting)
  // Rows without `dueSince` store an empty list, so there is nothing overdue.
  const invites = dueSince
    ? [{ id: 'any', state, dueDate: new Date(Date.now() - dueSince * HOUR).toISOString() }]
    : []
  await cache.setValue(getAddress(endpoints.getAuditInvites), invites, OFFLINE_CACHE_TTL)

  const { localNotifications } = bridge
  // Stands in for the device's own list, which decides between scheduling, cancelling and leaving
  // alone.
  vi.spyOn(localNotifications, 'pending').mockResolvedValue(pending)
  const schedule = vi.spyOn(localNotifications, 'schedule')
  const cancel = vi.spyOn(localNotifications, 'cancel')
  await updateReminders()
  expect(schedule.mock.calls.flatMap(([list]) => list.map(({ id }) => id))).toEqual(scheduled)
  // Each call holds one argument, a list of ids, so two levels are flattened. No call at all gives
  // an empty list, as the rows without cancellations expect.
  expect(cancel.mock.calls.flat(2)).toEqual(cancelled)
})

// `last` is in hours. The rows hold as long as the cache lifetime lies between half an hour and 25
// hours.
test.each([
  ['was never synchronised', {}, true],
  ['was synchronised half an hour ago', { last: 0.5 }, false],
  ['was synchronised yesterday', { last: 25 }, true],
  ['has something to send', { last: 0.5, isWaiting: true }, true],
  ['is at a site without audits', { services: [] }, false],
  ['has nobody signed in', { contactId: '' }, false],
])('a client that %s', async (_, situation, isDue) => {
  const { last, isWaiting, services, contactId } = situation as {
    last?: number
    isWaiting?: boolean
    services?: string[]
    contactId?: string
  }
  // Opens the client again with the row's own values; those left undefined take the defaults.
  openClient(services, contactId)
  // The key has to match the one the service uses, or each row would look like a client that was
  // never synchronised.
  if (last) await notes.setValue('auditSynchronisationLastDate', Date.now() - last * HOUR)
  if (isWaiting) await queue.setValue('any', waiting)
  await synchroniseIfDue()
  // Only whether there was a request matters, not how many.
  expect(network.mock.calls.length > 0).toBe(isDue)
})
