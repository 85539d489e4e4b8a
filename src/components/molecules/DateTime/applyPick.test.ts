/*
 * Checks that a picked day or time replaces only its own part of a date and clears the seconds.
 */
import { expect, test } from 'vitest'
import { applyPick } from './applyPick'

// April has 30 days, so setting day 31 before the month would overflow and end at 1 May.
test.each([
  ['a longer month', new Date(2024, 4, 31), '2024-04-10T10:00:37', '2024-05-31T10:00:00'],
  ['a leap day', new Date(2024, 1, 29), '2023-12-31T10:00:37', '2024-02-29T10:00:00'],
  ['a time', '07:05', '2024-04-10T10:00:37', '2024-04-10T07:05:00'],
  ['an empty time', '', '2024-04-10T10:00:37', '2024-04-10T10:00:00'],
])('%s is taken over as chosen', (_name, picked, before, after) =>
  expect(applyPick(new Date(before), picked)).toEqual(new Date(after)),
)
