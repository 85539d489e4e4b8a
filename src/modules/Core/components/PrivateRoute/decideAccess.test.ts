/*
 * Checks the access rules as a table: each row names a rule, lists the facts that differ from
 * those of a complete user, and gives the expected decision. As the first matching rule counts,
 * many rows combine facts to pin down which one wins.
 */
import { describe, expect, test, vi } from 'vitest'
import { type Access, type AccessFacts, decideAccess } from './decideAccess'

/**
 * The baseline passes all rules: signed in, loaded, with a contract and a site chosen, and no
 * document pending. A row therefore fails or redirects only because of what it overrides.
 */
const complete: AccessFacts = {
  match: '/home',
  isOpen: false,
  isTyping: false,
  pathname: '/home',
  isNative: false,
  isLoggedIn: true,
  isGuest: false,
  renewal: 'none',
  userContext: 'loaded',
  isLoadingLegalDocuments: false,
  contractId: 'contract',
  shouldSelectSiteContext: false,
}
/**
 * On its own this leads to the login, as renewal stays "none". With "running" or "unanswered" the
 * user is kept.
 */
const signedOut: Partial<AccessFacts> = { isLoggedIn: false }
/**
 * An open page outlasts a renewal, but not the end of the session: the check for the login comes
 * before the one for open pages.
 */
const open: Partial<AccessFacts> = { isOpen: true }
/**
 * With both set, the shared gate is chosen before the rules for a single document, so the result
 * is /access/legal and neither document's own page.
 */
const bothPending = { termsOfUseToAcknowledge: 'terms', privacyPolicyToAcknowledge: 'privacy' }
/**
 * The explicit undefined matters, as spreading it overwrites the baseline's contract. Combined
 * with a failed load it gives "sayUnavailable" instead of onboarding, since the contract may
 * merely not be known.
 */
const withoutContract = { contractId: undefined }

// Runs after the imports have been evaluated, so it serves reads made during the tests, not those
// made while modules load.
vi.stubGlobal('localStorage', { getItem: () => null })

describe('access to a guarded page', () => {
  test.each<[string, Partial<AccessFacts>, Access]>([
    ['a complete user gets in', {}, 'show'],
    ['nobody signed in goes to the login', signedOut, { redirectTo: '/access/login' }],
    ['while an old session is renewed the user waits', { ...signedOut, renewal: 'running' }, 'wait'],
    [
      'a renewal without an answer signs nobody out',
      { ...signedOut, renewal: 'unanswered' },
      'sayUnavailable',
    ],
    [
      'an open page stays while the session is renewed',
      { ...signedOut, ...open, renewal: 'running' },
      'show',
    ],
    ['an open page stays without an answer', { ...signedOut, ...open, renewal: 'unanswered' }, 'show'],
    ['an open page closes with the session', { ...signedOut, ...open }, { redirectTo: '/access/login' }],
    ['an open page stays while documents are looked up', { ...open, isLoadingLegalDocuments: true }, 'show'],
    ['an open page waits for another user’s data', { ...open, userContext: 'loading' }, 'wait'],
    [
      'a user who was never loaded is loaded',
      { ...withoutContract, userContext: 'unknown' },
      'loadUserContext',
    ],
    ['a failed load is no missing contract', { ...withoutContract, userContext: 'failed' }, 'sayUnavailable'],
    [
      'the account stays open after a failed load',
      { ...withoutContract, userContext: 'failed', match: '/account' },
      'show',
    ],
    ['a failed reload leaves a known user in', { userContext: 'failed' }, 'show'],
    ['no contract leads to onboarding', withoutContract, { redirectTo: '/onboarding' }],
    ['no site leads to the sites', { shouldSelectSiteContext: true }, { redirectTo: '/sites' }],
    ['the sites are open without a site', { shouldSelectSiteContext: true, match: '/sites' }, 'show'],
    ['both documents pending open the gate', bothPending, { redirectTo: '/access/legal' }],
    ['a new document waits for what the user is typing', { ...bothPending, ...open, isTyping: true }, 'show'],
    ['the documents themselves stay readable', { ...bothPending, match: '/legal' }, 'show'],
    ['terms of use alone stop nobody on the web', { termsOfUseToAcknowledge: 'terms' }, 'show'],
    [
      'terms of use stop a phone',
      { termsOfUseToAcknowledge: 'terms', isNative: true },
      { redirectTo: '/legal/terms_of_use/current' },
    ],
    [
      'the privacy policy stops everybody',
      { privacyPolicyToAcknowledge: 'privacy' },
      { redirectTo: '/legal/privacy_policy/current' },
    ],
    [
      'a guest is kept from a closed page',
      { isGuest: true, pathname: '/stamps' },
      { redirectTo: '/guest/register' },
    ],
    ['a guest may open what lies below it', { isGuest: true, pathname: '/stamps/1' }, 'show'],
  ])('%s', (_rule, facts, access) => {
    // The row's facts are spread last so that they win. toEqual compares by content, which
    // redirects need, as each call builds a new object.
    expect(decideAccess({ ...complete, ...facts })).toEqual(access)
  })
})
