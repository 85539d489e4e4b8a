/*
 * Runs `checkCameraAccess` against a stubbed bridge, as a browser and as a phone. The table covers
 * answers that are there at once, and the last two tests use fake timers to step through the
 * polling.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { appInsights } from '@/appInsights'
import { bridge } from '@/native'
import type { Permission } from '@/native/bridge'
import { checkCameraAccess } from './checkCameraAccess'

/**
 * An `Error` stands for a call that rejects.
 */
type Answer = Permission | Error

const reply = (answer: Answer) => (answer instanceof Error ? Promise.reject(answer) : Promise.resolve(answer))

/**
 * Returns the spy on `permission`, so a test can change the answer later or count the reads.
 */
function phone(isNative: boolean, read: Answer, request: Answer = 'denied') {
  vi.spyOn(bridge, 'isNative').mockReturnValue(isNative)
  vi.spyOn(bridge.camera, 'requestPermission').mockImplementation(() => reply(request))
  return vi.spyOn(bridge.camera, 'permission').mockImplementation(() => reply(read))
}

const unreadable = new Error('no such permission')

afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

// The columns after the name are `isNative`, the permission read, the answer to the request and
// the expected result. Where a phone expects true despite a request of 'denied', the request must
// not have decided.
test.each<[string, boolean, Answer, Answer, boolean]>([
  ['a browser that has not been asked', false, 'prompt', 'denied', true],
  ['a browser that forbids it', false, 'denied', 'denied', false],
  ['a browser that can’t tell', false, unreadable, 'denied', true],
  ['a phone that allows it', true, 'granted', 'denied', true],
  ['a phone that allows it when asked', true, 'prompt', 'granted', true],
  ['a phone that is asked again and refuses', true, 'denied', 'denied', false],
  ['a phone that can’t tell', true, unreadable, 'denied', true],
])('%s', async (_who, isNative, read, request, isAllowed) => {
  phone(isNative, read, request)
  expect(await checkCameraAccess()).toBe(isAllowed)
})

test('an answer that comes later is waited for', async () => {
  vi.useFakeTimers()
  const read = phone(true, 'prompt', 'prompt')
  const access = checkCameraAccess()
  await vi.advanceTimersByTimeAsync(3000)
  // The next poll, at most half a second later, sees this answer.
  read.mockResolvedValue('granted')
  await vi.advanceTimersByTimeAsync(500)
  expect(await access).toBe(true)
})

test('an answer that never comes ends the wait, and is reported', async () => {
  vi.useFakeTimers()
  const trace = vi.spyOn(appInsights, 'trackTrace').mockReturnValue(undefined)
  const read = phone(true, 'prompt', 'prompt')
  const access = checkCameraAccess()
  // 201 reads with half a second after each take 100.5 seconds, so 101 are enough.
  await vi.advanceTimersByTimeAsync(101_000)
  expect(await access).toBe(false)
  // One read comes before the request, the others belong to the polling.
  expect(read).toHaveBeenCalledTimes(1 + 201)
  expect(trace).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ message: 'Failed to update camera permsissions' }),
  )
})
