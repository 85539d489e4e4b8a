/*
 * Checks which phone numbers are reduced to plain ones and which stay as typed.
 */
import { expect, test } from 'vitest'
import { toPlainNumber } from './toPlainNumber'

// "(0)" is dropped only after a country code with "+" or "00". The last two texts have 20 digits,
// more than the 15 allowed, so they keep even their spaces.
test.each([
  ['+33 (0)6 12.34-56 78', '+33612345678'],
  ['0044 (0) 20 7946 0018', '00442079460018'],
  ['(0)6 12 34 56 78', '(0)612345678'],
  ['06 12 34 56 78 x12', '0612345678x12'],
  ['0612345678 / 0698765432', '0612345678 / 0698765432'],
  ['0612345678 0698765432', '0612345678 0698765432'],
])('%s begins the form as %s', (mobile, shown) => expect(toPlainNumber(mobile)).toBe(shown))
