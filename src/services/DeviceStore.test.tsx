/*
 * Imitates a user who leaves and returns, by sending page events during a change.
 */
import { expect, test } from 'vitest'
import { CacheService } from './CacheService'

const cache = CacheService.getInstance()

test('a change that the user’s leaving interrupts is made when they return', async () => {
  await cache.setValue('count', 1)
  const change = cache.changeValue<number>('count', count => {
    if (count === 1) queueMicrotask(() => window.dispatchEvent(new Event('pagehide')))
    return count + 1
  })
  // The first attempt is aborted before its 2 is stored, so the retry starts from this 5 and gives
  // 6.
  await cache.setValue('count', 5)
  window.dispatchEvent(new Event('pageshow'))
  await change
  expect(await cache.getValue('count')).toBe(6)
})
