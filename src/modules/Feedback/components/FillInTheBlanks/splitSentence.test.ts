/*
 * Checks how far a sentence is shown for a given current blank, including sentences whose blanks
 * stand in another order than their numbers.
 */
import { expect, test } from 'vitest'
import { splitSentence } from './splitSentence'

/**
 * Joins the parts into one string, with `___` for an unfilled blank.
 */
const show = (sentence: string, current: number, filled: (string | undefined)[]) =>
  splitSentence(sentence, current, filled)
    .map(({ text, blank }) => text + (blank === undefined ? '' : (filled[blank] ?? '___')))
    .join('')

// In the fourth row blank 0 is reopened while blank 1 holds "soup": the text runs on past blank 0,
// but stops before ", please".
test.each([
  ['a {0} on {1}, please', 0, [], 'a ___'],
  ['a {0} on {1}, please', 1, ['compliment'], 'a compliment on ___'],
  ['a {0} on {1}, please', 2, ['compliment', 'soup'], 'a compliment on soup, please'],
  ['a {0} on {1}, please', 0, ['compliment', 'soup'], 'a compliment on soup'],
  ['{1}について{0}を', 0, [], '___'],
  ['{1}について{0}を', 1, ['褒め言葉'], '___'],
  ['{1}について{0}を', 2, ['褒め言葉', 'スープ'], 'スープについて褒め言葉を'],
  ['A text key', 0, [], 'A text key'],
] as [string, number, string[], string][])('%s, at blank %i with %o', (sentence, current, filled, shown) =>
  expect(show(sentence, current, filled)).toBe(shown),
)
