/*
 * Checks the first and the last hour of each part of the day, at minute 59, with a label function
 * that returns its key untranslated.
 */
import { expect, test } from 'vitest'
import { getWelcomeData } from './getWelcomeData'

test.each([
  [0, 'GOOD_EVENING_AFTER_MIDNIGHT'],
  [5, 'GOOD_EVENING_AFTER_MIDNIGHT'],
  [6, 'GOOD_MORNING'],
  [11, 'GOOD_MORNING'],
  [12, 'GOOD_AFTERNOON'],
  [17, 'GOOD_AFTERNOON'],
  [18, 'GOOD_EVENING_BEFORE_MIDNIGHT'],
  [23, 'GOOD_EVENING_BEFORE_MIDNIGHT'],
])('until the end of hour %i it is %s', (hour, daySection) =>
  expect(getWelcomeData(key => key, new Date(2026, 0, 1, hour, 59)).daySection).toBe(daySection),
)
