/*
 * Covers the early exit without a survey host, before any decoding.
 */
import { expect, test } from 'vitest'
import { readSurveyLink } from './readSurveyLink'

test('a build that knows no surveys opens a code without its survey', () => {
  expect(readSurveyLink(btoa('https://surveys.example/'))).toBeUndefined()
})
