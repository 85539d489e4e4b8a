/*
 * Fills the real storage, then checks through the replacement that a refused value is readable and
 * removable.
 */
import { afterEach, expect, test } from 'vitest'
import { provideStorage } from './provideStorage'

/**
 * Taken before `provideStorage` redefines the property, so that the test can look behind the
 * replacement.
 */
const { localStorage: storage } = window

afterEach(() => storage.clear())

test('what no longer fits is kept as long as the page, and its older value is gone', () => {
  storage.setItem('refreshToken', 'old')
  // Halving from 4,000,000 down to 1 closes the gaps that larger sizes leave.
  for (let size = 4_000_000; size > 0; size = Math.floor(size / 2)) {
    try {
      storage.setItem(`fill ${size}`, 'x'.repeat(size))
    } catch {
      // There is no more space for this size.
    }
  }
  provideStorage()
  const token = 'new'.repeat(1000)
  localStorage.setItem('refreshToken', token)
  expect(localStorage.getItem('refreshToken')).toBe(token)
  expect(storage.getItem('refreshToken')).toBeNull()
  localStorage.removeItem('refreshToken')
  expect(localStorage.getItem('refreshToken')).toBeNull()
})
