/*
 * Checks which parts of a persisted state a visit may start from. Each test sets the token keys in
 * `localStorage`, wraps the stored data with `entry` and passes it to `acceptStoredState`. A
 * trusted token lets the whole `Core` through, a refresh token only the identity and the site, and
 * `Shared` depends on its version alone.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { HOUR, LOCAL_STORAGE_KEYS } from '@/config/constants'
import { defaultState } from '@/modules/Core/state/defaultState'
import { sharedDefaultState } from '@/store/sharedReducer'
import { acceptStoredState } from './storedState'

/**
 * The default version has to equal the cache versions in the config, or the entries would be
 * rejected as those of another build.
 */
const entry = <Data,>(data: Data, version = '0.4') => ({ version, userId: null, data })
const LATER = Date.now() + HOUR
const EARLIER = Date.now() - HOUR

afterEach(() => vi.restoreAllMocks())

test.each([
  ['a valid token vouches for the user', '0.4', LATER, true, true],
  ['an expired one does not', '0.4', EARLIER, true, false],
  ['offline an expired one does, because nobody can renew it', '0.4', EARLIER, false, true],
  ['offline without any token nobody is signed in', '0.4', undefined, false, false],
  ['what an older build stored is left alone', '0.3', LATER, true, false],
])('%s', (_rule, version, validUntil, isOnline, isAccepted) => {
  // Also removes any refresh token, with which a part of `Core` would be accepted even in the rows
  // that expect none.
  localStorage.clear()
  // Without the key the expiry reads as 0, which is long past.
  if (validUntil) localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(validUntil))
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline)
  expect('Core' in acceptStoredState({ Core: entry(defaultState, version) })).toBe(isAccepted)
})

test('language and geographies need no token', () => {
  localStorage.clear()
  expect(acceptStoredState({ Shared: entry(sharedDefaultState) })).toEqual({ Shared: sharedDefaultState })
})

test('a country that was stored without a name goes by its code, and an empty entry is left out', () => {
  // The code stands in for the missing name, while the null entry has nothing to show and is
  // dropped.
  const list = [{ code: 'FR', name: null, regionCode: 'EU' }, null]
  const Shared = entry({ geographies: { list, defaultGeoCode: 'FR' } })
  const accepted = acceptStoredState({ Shared } as unknown as Parameters<typeof acceptStoredState>[0])
  expect(accepted.Shared?.geographies.list).toEqual([{ code: 'FR', name: 'FR', regionCode: 'EU' }])
})

test.each([
  ['the account’s', 'fr-FR', false, 'fr-FR'],
  ['the one that the user has chosen on the device', 'fr-FR', true, 'de-DE'],
  ['the device’s, if the account names none', undefined, false, 'de-DE'],
])('the language at the start is %s', (_whose, languageCode, isUserSelected, code) => {
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(LATER))
  // In the last row the undefined language is completed to null rather than to the default one, so
  // the device's `de-DE` is not replaced.
  const preferredLanguage = languageCode ? { id: 'french', languageCode } : undefined
  const Core = entry({ ...defaultState, user: { ...defaultState.user, preferredLanguage } })
  const language = { currentLanguageCode: 'de-DE', isUserSelected }
  const Shared = entry({ ...sharedDefaultState, language })
  expect(acceptStoredState({ Core, Shared }).Shared?.language.currentLanguageCode).toBe(code)
})

test('a token that can be renewed keeps who signed in, how, and for which site, and nothing else of them', () => {
  // The expired token rules out the full state, and the refresh token opens the branch that keeps
  // identity and site. `firstName` belongs to neither and returns to its default.
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(EARLIER))
  localStorage.setItem(LOCAL_STORAGE_KEYS.REFRESH_TOKEN, 'still good')
  const user = { ...defaultState.user, username: 'guest_user', isGuest: true, firstName: 'Guest' }
  const services = { list: [{ name: 'Event' }], visited: [] }
  const { Core } = acceptStoredState({ Core: entry({ ...defaultState, user, services }) })
  expect(Core?.user).toMatchObject({ username: 'guest_user', isGuest: true, firstName: '' })
  expect(Core?.services).toEqual(services)
})

test('members that a stored state lacks are filled in, so that every screen can open', () => {
  localStorage.setItem(LOCAL_STORAGE_KEYS.ACCESS_TOKEN_VALID_UNTIL, String(LATER))
  // Covers a slice that is null, a list that is null and members that are absent; each takes a
  // different way through the completion.
  const Core = entry({ user: null, services: { list: null }, context: { theme: null } })
  const Shared = entry({ language: { currentLanguageCode: null }, geographies: {} })
  const accepted = acceptStoredState({ Core, Shared } as unknown as Parameters<typeof acceptStoredState>[0])
  // `preferredLanguage` is the one default that differs for stored users: null says that the
  // account names no language.
  const user = { ...defaultState.user, preferredLanguage: null }
  expect(accepted).toMatchObject({ Core: { ...defaultState, user }, Shared: sharedDefaultState })
})
