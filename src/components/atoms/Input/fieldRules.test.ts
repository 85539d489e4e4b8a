/*
 * Checks the e-mail pattern, the phone pattern and the password rules directly, without rendering
 * a field. Tables of examples pin down which texts pass, and one test limits the time the patterns
 * may take.
 */
import { expect, test } from 'vitest'
import { EMAIL_PATTERN } from './EmailInput'
import { getFailingRules } from './passwordRules'
import { PHONE_PATTERN } from './PhoneInput'

test.each([
  ['ada.b.lovelace@mail.example.org', true],
  ['a@b.co', true],
  ['ada@example.c', false],
  ['ada@example', false],
  ['ada@exam..ple.org', false],
  ['ada@.example.org', false],
  ['ada@exam,ple.org', false],
  ['ada b@example.org', false],
  ['ada@b@example.org', false],
  ['@example.org', false],
])('%s as an e-mail address: %s', (address, isValid) => {
  expect(EMAIL_PATTERN.test(address)).toBe(isValid)
})

// "12345" fails for having five digits instead of six, the others for a character that is not
// among the separators.
test.each([
  ['123456', true],
  ['+44 (20) 7946.0958', true],
  ['020-7946-0958', true],
  ['12345', false],
  ['020/7946', false],
  ['call 123456', false],
  ['123456!', false],
  ['"123456"', false],
  ["'123456'", false],
])('%s as a phone number: %s', (number, isValid) => {
  expect(PHONE_PATTERN.test(number)).toBe(isValid)
})

// Each text has about 100,000 characters and fails only near its end, the worst case for a pattern
// that backtracks.
test('patterns answer at once, whatever is pasted', () => {
  const start = performance.now()
  EMAIL_PATTERN.test(`a@${'a.'.repeat(50_000)}@`)
  PHONE_PATTERN.test(`${'1 '.repeat(50_000)}x`)
  expect(performance.now() - start).toBeLessThan(200)
})

// Spaces at the ends don't count: "  ab-123  " has ten characters, but only six once trimmed.
// Letters outside A to Z, such as "é", and the slash don't meet any rule but the length.
test.each([
  ['abc-123', ['min8Characters']],
  ['abcd1234', ['min1SpecialChar']],
  ['abcd1234/', ['min1SpecialChar']],
  ['abcd1234-', []],
  ['éééé1234-', ['min1Letter']],
  ['abcdefg-', ['min1Number']],
  ['  ab-123  ', ['min8Characters']],
  ['', ['min8Characters', 'min1Number', 'min1Letter', 'min1SpecialChar']],
])('the password "%s" fails %o', (password, failing) => {
  expect(getFailingRules(password)).toEqual(failing)
})
