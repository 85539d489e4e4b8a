/*
 * Runs short action sequences through the reducer, from its default state, to check which source
 * decides the language.
 */
import { expect, test } from 'vitest'
import { sharedDefaultState, sharedReducer } from './sharedReducer'
import type { SharedState, SliceAction } from './types'

/**
 * Without a code the account has a null `preferredLanguage`, which the reducer must tolerate.
 */
const preferring = (languageCode?: string): SliceAction => ({
  type: 'USER_CONTEXT_RETURNED',
  user: { preferredLanguage: languageCode ? { id: '1', languageCode } : null },
  context: {},
  access: {},
})
const choice = (code: string, isUserSelected: boolean): SliceAction => ({
  type: 'APPLY_LANGUAGE',
  code,
  isUserSelected,
})

// The second and third rows differ only in `isUserSelected`: with true, 'fr-FR' withstands the
// account's 'de-DE'; with false it gives way.
test.each<[rule: string, actions: SliceAction[], code: string]>([
  ['the account decides while the user has not', [preferring('de-DE')], 'de-DE'],
  ['the choice made on this device stays', [choice('fr-FR', true), preferring('de-DE')], 'fr-FR'],
  ['a language that nobody chose gives way', [choice('fr-FR', false), preferring('de-DE')], 'de-DE'],
  ['an account without a language changes nothing', [choice('fr-FR', false), preferring()], 'fr-FR'],
  ['a logout keeps the language', [choice('fr-FR', true), { type: 'RESET_STATE' }], 'fr-FR'],
  ['a reset brings English back', [choice('fr-FR', true), { type: 'RESET_LANGUAGE' }], 'en-US'],
])('%s', (_rule, actions, code) => {
  // `reduce` passes an index as well, which the reducer ignores.
  const { language } = actions.reduce<SharedState>(sharedReducer, sharedDefaultState)
  expect(language.currentLanguageCode).toBe(code)
})
