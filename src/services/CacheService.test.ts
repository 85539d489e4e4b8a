/*
 * Checks against an in-memory IndexedDB when cached values expire, and that removing an expired
 * value spares a newer one.
 */
import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { CacheService } from './CacheService'

const cache = CacheService.getInstance()

beforeEach(async () => {
  // Only `Date` is faked, because the database needs real timers to answer.
  vi.useFakeTimers({ toFake: ['Date'] })
  await cache.flush()
})
afterEach(() => void vi.useRealTimers())

test.each([
  [undefined, 119_999, 'kept'],
  [undefined, 120_000, undefined],
  [1000, 1000, undefined],
])('a value kept for %s ms is, after %i ms, %s', async (lifetime, passed, expected) => {
  // Without a lifetime, 120,000 ms applies. A value is gone at exactly its expiry time, not just
  // after it.
  await cache.setValue('key', 'kept', lifetime)
  vi.setSystemTime(Date.now() + passed)
  expect(await cache.getValue('key')).toBe(expected)
  expect(await cache.keys()).toEqual(expected ? ['key'] : [])
})

test('reading an old value never removes the new one written meanwhile', async () => {
  await cache.setValue('key', 'old', 1)
  vi.setSystemTime(Date.now() + 10)
  // The read starts first and finds the old value expired, but the new one is stored before the
  // removal runs.
  await Promise.all([cache.getValue('key'), cache.setValue('key', 'new')])
  expect(await cache.getValue('key')).toBe('new')
})
