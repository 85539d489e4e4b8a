/*
 * Checks the way from a key to the finished label: the order of the lookup, the formatting, the
 * choice of language and the group taken from a path. The expected strings are texts of the
 * catalogues, so rewording one there can fail a case here. All tests share the state of `i18n`.
 */
import { beforeEach, expect, test } from 'vitest'
import { createLabel, getGroupName, type LabelOptions } from './createLabel'
import { i18n } from './i18n'

// A test may leave another language behind, so each one starts from American English again. `Core`
// is registered first, as `changeLanguage` loads the texts of the namespaces known by then.
beforeEach(async () => {
  await i18n.loadNamespace('Core')
  await i18n.changeLanguage('en-US')
})

const labelOf = (moduleId = 'languages', keyPrefix?: string) =>
  createLabel(i18n.getTexts(), moduleId, keyPrefix)

/**
 * In the second case, "logout" is tried as `AccountPage.logout` and then as `All.logout`, each in
 * `Core` before the default namespace, and only then without a group. Points within a key do no
 * harm, because only the part before the first one is taken for a group, and only if the whole key
 * isn't found.
 */
const lookups: [why: string, moduleId: string, group: string | undefined, key: string, text: string][] = [
  ['a shared text', 'languages', undefined, 'logout', 'logout'],
  ["a module's common text before the shared one", 'Core', 'AccountPage', 'logout', 'Log out'],
  ["the screen's own text first", 'Core', 'AccountPage', 'Ref: Page title', 'Account'],
  ['the shared text behind both', 'Core', 'AccountPage', 'Go to home', 'Go to home'],
  [
    'a key with points and colons',
    'Core',
    'AccountOnboardingLocation',
    "Ref: We didn't find the site.",
    "We didn't find the site.",
  ],
  ['a key that ends in points', 'Core', 'AccountPage', 'Loading...', 'Loading...'],
  ['a key that is also the name of a group', 'Core', 'AccountPage', 'AccountPage', 'AccountPage'],
  ['a group without the key', 'Core', undefined, 'All', 'All'],
  ['a name that every object has', 'Core', 'AccountPage', 'constructor', 'constructor'],
]
test.each(lookups)('finds %s', (_why, moduleId, group, key, text) => {
  expect(labelOf(moduleId, group)(key)).toBe(text)
})

/**
 * Placeholders are filled first, then the case changes, and separators come last. An unknown key
 * skips all of this, so "nobody wrote this" gets neither capitals nor a colon.
 */
const formats: [key: string, options: LabelOptions, text: string][] = [
  ['from (followed by a date, or date and time)', { textTransform: 'capitalize', end: 'colon' }, 'From: '],
  ['Ref: Required field', { replace: { ref: 'Email' } }, 'Email is a required field.'],
  ['Ref: {date} at {time}', { replace: { date: 'Mon', time: '10:00' } }, 'Mon at 10:00'],
  ['Ref: {date} at {time}', { replace: { date: 'Mon' } }, 'Mon at {time}'],
  [
    'File size cannot exceed {max file size}',
    { replace: { 'max file size': '<10 MB>' } },
    'File size cannot exceed <10 MB>',
  ],
  ['Location', { start: 'colon', end: 'whitespace' }, ': Location '],
  ['nobody wrote this', { textTransform: 'uppercase', end: 'colon' }, 'nobody wrote this'],
]
test.each(formats)('shows %s with %o', (key, options, text) => {
  expect(labelOf()(key, options)).toBe(text)
})

test('the language "keys" shows each key in place of its text, also in modules', async () => {
  await i18n.changeLanguage('keys')
  // The capital shows that a text was found, as an unknown key would come back unformatted.
  expect(labelOf()('submit', { textTransform: 'capitalize' })).toBe('Submit')
  expect(labelOf()('Ref: Well Done')).toBe('Ref: Well Done')
  expect(labelOf('Core', 'AccountPage')('Ref: Page title')).toBe('Ref: Page title')
})

test('English stands in for a language without texts, and for what a language lacks', async () => {
  // When a language has no catalogue, `loadTexts` loads the English one, and `find` ends its
  // search there.
  await i18n.changeLanguage('xx-XX')
  expect(labelOf('Core', 'AccountPage')('Ref: Page title')).toBe('Account')
})

test('the language that was asked for last stays, whichever arrives first', async () => {
  // Both calls set `wantedLanguage` before either load ends, so the first finds "en-US" there and
  // gives up its switch.
  await Promise.all([i18n.changeLanguage('en-GB'), i18n.changeLanguage('en-US')])
  expect(labelOf()('Ref: filter label: favorites')).toBe('Show my favorites only')
})

// Only a prefix with one kind of slash and a dot in its last segment is a path. "App.tsx" alone
// and the mixed one therefore stay as they are, and ".css" isn't cut off, as it is no source
// extension.
test.each([
  ['/src/modules/Core/components/App/App.tsx', 'App'],
  [String.raw`C:\client\App.TSX`, 'App'],
  ['components/App.module.css', 'App.module.css'],
  ['App.tsx', 'App.tsx'],
  ['AccountPage', 'AccountPage'],
  [String.raw`mixed/up\App.tsx`, String.raw`mixed/up\App.tsx`],
])('takes the group of %s from %s', (keyPrefix, group) => {
  expect(getGroupName(keyPrefix)).toBe(group)
})
