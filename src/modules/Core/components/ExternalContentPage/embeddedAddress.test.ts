/*
 * Checks where the token goes and whether "?" or "&" precedes it.
 */
import { expect, test } from 'vitest'
import { withToken } from './embeddedAddress'

// In the fourth row the "?" stands before the "#", so the part behind still needs its own.
test.each([
  ['https://v/today', 'https://v/today?jwt=T'],
  ['https://v/today?floor=2', 'https://v/today?floor=2&jwt=T'],
  ['https://v/#/p', 'https://v/#/p?jwt=T'],
  ['https://v/?floor=2#/p', 'https://v/?floor=2#/p?jwt=T'],
  ['https://v/#/p?floor=2', 'https://v/#/p?floor=2&jwt=T'],
])('the vendor at "%s" finds the token at the end', (address, expected) => {
  expect(withToken(address, 'T')).toBe(expected)
})
