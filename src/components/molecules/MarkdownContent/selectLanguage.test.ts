/*
 * Checks which language blocks of a text remain, and that other square brackets are left alone.
 */
import { expect, test } from 'vitest'
import { selectLanguage } from './selectLanguage'

/**
 * French comes first, so "de-DE" and a missing language both fall back to "Bonjour".
 */
const GREETING = 'Hi! [lang:fr-FR]Bonjour[/lang:fr-FR][lang:en-GB]Hello[/lang:en-GB] Bye, [all](/x).'

test.each([
  [GREETING, 'en-GB', 'Hi! Hello Bye, [all](/x).'],
  [GREETING, 'de-DE', 'Hi! Bonjour Bye, [all](/x).'],
  [GREETING, undefined, 'Hi! Bonjour Bye, [all](/x).'],
  ['Plain [text]', 'en-GB', 'Plain [text]'],
  ['Open [lang:en-GB]Hello', 'en-GB', 'Open en-GB]Hello'],
  ['[lang:en-GB][/lang:en-GB]', 'en-GB', ''],
])('%s in %s reads %s', (text, language, shown) => {
  expect(selectLanguage(text, language)).toBe(shown)
})
