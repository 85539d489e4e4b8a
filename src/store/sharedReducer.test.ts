import { expect, test } from 'vitest'
import { sharedDefaultState, sharedReducer } from './sharedReducer'

const preferring = (languageCode?: string) => ({
  type: 'USER_CONTEXT_RETURNED',
  user: { preferredLanguage: languageCode ? { languageCode } : null },
})
const choice = (code: string, isUserSelected: boolean) => ({ type: 'APPLY_LANGUAGE', code, isUserSelected })

test.each([
  ['the account decides while the user has not', [preferring('de-DE')], 'de-DE'],
  ['the choice made on this device stays', [choice('fr-FR', true), preferring('de-DE')], 'fr-FR'],
  ['a language that nobody chose gives way', [choice('fr-FR', false), preferring('de-DE')], 'de-DE'],
  ['an account without a language changes nothing', [choice('fr-FR', false), preferring()], 'fr-FR'],
  ['a logout keeps the language', [choice('fr-FR', true), { type: 'RESET_STATE' }], 'fr-FR'],
  ['a reset brings English back', [choice('fr-FR', true), { type: 'RESET_LANGUAGE' }], 'en-US'],
])('%s', (_rule, actions, code) => {
  const { language } = actions.reduce(sharedReducer, sharedDefaultState)
  expect(language.currentLanguageCode).toBe(code)
})
