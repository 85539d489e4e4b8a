/*
 * Checks the timing of announcements with a faked clock.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { announce } from './announce'

afterEach(() => void vi.useRealTimers())

test('an announcement goes after some seconds, and the next one has as many', async () => {
  // Only the two functions that the helper uses are faked.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const { container } = await render(<div id="announcer" />)
  announce('30 results')
  vi.advanceTimersByTime(4000)
  expect(container.textContent).toBe('30 results')
  announce('2 results')
  vi.advanceTimersByTime(4000)
  expect(container.textContent).toBe('2 results')
  // The second text appears at 4100 ms and goes at 9100; a surviving first timer would have
  // cleared it at 5100.
  vi.advanceTimersByTime(4000)
  expect(container.textContent).toBe('')
})
