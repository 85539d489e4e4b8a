/*
 * Checks how long `arrivesInTime` waits for an answer that never comes, depending on how earlier
 * requests ended. Time is faked, so waits of seconds take none.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { arrivesInTime, noteFailure, noteRequest, noteResponse } from './silence'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  // What the module has noted outlasts a test, so a response is noted to end it.
  noteResponse()
  vi.useRealTimers()
})

/** How long the client waits for a response that never comes. */
async function measureWait() {
  const start = performance.now()
  const waiting = arrivesInTime(new Promise(() => undefined)).then(() => performance.now() - start)
  await vi.runAllTimersAsync()
  return waiting
}

test.each([
  ['is waited for after a request that was over at once', [100], 500],
  ['is not waited for after a request that hung until it was given up', [10_000], 0],
  ['is not waited for after such a request and one that was over at once', [10_000, 100], 0],
])('the gateway %s', async (_, requests, wait) => {
  // Each request lasts `duration` and then fails; in the last row a quick failure does not undo
  // the slow one.
  for (const duration of requests) {
    noteRequest()
    vi.advanceTimersByTime(duration)
    noteFailure()
  }
  vi.advanceTimersByTime(60_000)
  noteRequest()
  expect(await measureWait()).toBe(wait)
})
