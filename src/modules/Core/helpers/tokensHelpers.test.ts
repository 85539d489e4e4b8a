/*
 * Checks how tokens are saved, removed and read, and when they count as a login. The tokens are
 * built from plain claims, and each test starts online with a stored token and the refresh token
 * 'earlier'. Tests that need another state overwrite or clear this one first.
 */
import { device } from '@/api/testing/device'
import { beforeEach, describe, expect, onTestFinished, test } from 'vitest'
import { isLoggedIn, noteRenewal } from '@/api/isLoggedIn'
import { getTokenPayload, isHelpdeskUser, removeTokens, saveTokens } from './tokensHelpers'

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url')

/**
 * Pads the signature until the token has `length` characters; with the default 0 it is a single s.
 * It needn't be a real signature, as only the payload is decoded.
 */
const tokenOf = (claims: object, length = 0) => {
  const unsigned = `${encode({ alg: 'HS256' })}.${encode(claims)}.`
  return unsigned + 's'.repeat(Math.max(1, length - unsigned.length))
}
const answer = (access_token: string, refresh_token?: string) => ({
  access_token,
  refresh_token,
  token_type: 'bearer',
  expires_in: 1,
})
const stored = () =>
  ['accessToken', 'accessTokenValidTill', 'refreshToken'].map(key => localStorage.getItem(key))

/**
 * In seconds, as JWTs have it; saving multiplies it by 1000, hence the 4102444800000 below.
 */
const exp = 4102444800

beforeEach(() => {
  device.onLine = true
  localStorage.clear()
  saveTokens(answer(tokenOf({ exp }), 'earlier'))
})

describe('saving tokens', () => {
  const longest = tokenOf({ exp }, 4000)

  // The limit of 4000 characters is inclusive. An unusable token also clears the earlier session,
  // so all three values become null, and an answer without a refresh token drops the old one.
  test.each([
    ['of 4000 characters', answer(longest, 'next'), [longest, '4102444800000', 'next']],
    ['without a refresh token', answer(longest), [longest, '4102444800000', null]],
    ['of 4001 characters', answer(tokenOf({ exp }, 4001), 'next'), [null, null, null]],
    ['without an end', answer(tokenOf({}), 'next'), [null, null, null]],
    ['that ends at 0', answer(tokenOf({ exp: 0 }), 'next'), [null, null, null]],
    ['that are missing', answer(''), [null, null, null]],
  ])('%s', (_, tokens, expected) => {
    saveTokens(tokens)
    expect(stored()).toEqual(expected)
  })

  // Each case fails one step later: splitting, base64, UTF-8, JSON. The bytes 22 ff 22 are a
  // quoted string with an invalid byte, which only a fatal decoder refuses.
  test.each([
    ['no token', 'no payload'],
    ['a.%%%.c', 'Invalid character'],
    [`a.${Buffer.from([0x22, 0xff, 0x22]).toString('base64url')}.c`, 'not valid'],
    [`a.${Buffer.from('text').toString('base64url')}.c`, 'JSON'],
  ])('that cannot be read fails and changes nothing: %s', (token, message) => {
    const before = stored()
    expect(() => saveTokens(answer(token))).toThrow(message)
    expect(stored()).toEqual(before)
  })
})

test('removing tokens leaves what outlives a sign-out', () => {
  const kept = ['userEmail', 'currentGeoCode', 'currentRegionCode', 'returnUrl']
  for (const key of [...kept, 'siteCodeAfterOnboarding']) localStorage.setItem(key, 'x')
  removeTokens()
  expect([...stored(), localStorage.getItem('siteCodeAfterOnboarding')]).toEqual([null, null, null, null])
  expect(kept.map(key => localStorage.getItem(key))).toEqual(['x', 'x', 'x', 'x'])
})

test('the payload is read as UTF-8', () => {
  saveTokens(answer(tokenOf({ exp, sub: 'zoë@example.com', ccid: 'c', rsid: 's', sso: 'true' })))
  expect(getTokenPayload()).toMatchObject({
    userName: 'zoë@example.com',
    contractId: 'c',
    registrationSiteId: 's',
    isSSO: 'true',
    tokenValidTill: exp * 1000,
  })
})

// In a list, a role only has to contain the helpdesk name, but a single string must equal it. So
// the Manager role counts in the second case and not in the fourth.
test.each([
  [['consumer app user - helpdesk'], true],
  [['Other', 'Consumer App User - Helpdesk Manager'], true],
  ['consumer app user - HELPDESK', true],
  ['Consumer App User - Helpdesk Manager', false],
  [undefined, false],
])('role %o belongs to the helpdesk: %s', (role, expected) => {
  saveTokens(answer(tokenOf({ exp, role })))
  expect(isHelpdeskUser()).toBe(expected)
})

// The ends are functions, so that the time is taken when the test runs. With 4 s left, a token no
// longer counts online but still does offline.
test.each([
  ['6 s from now', () => Date.now() + 6000, true, true],
  ['4 s from now', () => Date.now() + 4000, false, true],
  ['never set', () => undefined, false, false],
  ['not a number', () => 'soon', false, false],
])('a token that ends %s', (_, validTill, isLoggedInOnline, isLoggedInOffline) => {
  localStorage.clear()
  if (validTill()) localStorage.setItem('accessTokenValidTill', String(validTill()))
  expect(isLoggedIn()).toBe(isLoggedInOnline)
  device.onLine = false
  expect(isLoggedIn()).toBe(isLoggedInOffline)
})

test('while the server does not answer, an expired token counts only if it can be renewed', () => {
  // The noted renewal is not part of localStorage, so `beforeEach` would not reset it for later
  // tests.
  onTestFinished(() => noteRenewal(false))
  localStorage.setItem('accessTokenValidTill', '1')
  noteRenewal(true)
  expect(isLoggedIn()).toBe(true)
  localStorage.removeItem('refreshToken')
  expect(isLoggedIn()).toBe(false)
})
