/*
 * Checks the wording at the borders between minutes, hours, yesterday and full dates.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { MINUTE } from '@/config/constants'
import type { Label } from '@/helpers/hooks/useLabel'
import { getRelativeTime } from './relativeTime'

vi.stubGlobal('localStorage', { getItem: () => null })
/**
 * Returns the key itself with its placeholders filled in, so no translations are needed.
 */
const label = ((key, { replace = {} } = {}) =>
  key.replace(/\{(\w+)\}/g, (_, name: string) => String(replace[name]))) as Label

// It is Wednesday, 4 March 2026, 15:30. Thus 15 hours ago is 00:30 today, 16 hours ago is 23:30
// yesterday and 40 hours ago is 23:30 on Monday.
beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 4, 15, 30) }))
afterEach(() => vi.useRealTimers())

test.each([
  [MINUTE, 'Just now'],
  [1.9 * MINUTE, '1 minutes ago'],
  [59.9 * MINUTE, '59 minutes ago'],
  [60 * MINUTE, '1 hour ago'],
  [15 * 60 * MINUTE, '15 hours ago'],
  [16 * 60 * MINUTE, /^Yesterday at .*11:30/],
  [39 * 60 * MINUTE, /^Yesterday at .*12:30/],
  [40 * 60 * MINUTE, /^Mon.*02.*03.*2026.* at .*11:30/],
])('%i ms ago', (age, text) => {
  const value = new Date(Date.now() - age).toISOString()
  expect(getRelativeTime(value, 'en-GB', label).replace('Ref: ', '')).toMatch(text)
})

test('what is no date has no age', () => expect(getRelativeTime('soon', 'en-GB', label)).toBe(''))
