/*
 * Checks the conversion between a survey's stored answer and the flat values of a form, in both
 * directions, and which question kinds count as supported. The two builders supply a survey with
 * one question of each kind from 1 to 5, and a test overrides only the details it is about. The
 * helpers are called directly, without mocks, and their whole results are compared, so an extra
 * field fails a test as well as a missing one.
 */
import { expect, test } from 'vitest'
import {
  AuditStatus,
  type AuditQuestion,
  type AuditQuestionResponse,
  type AuditSurvey,
} from '../types/Audits'
import { isSupported, toAnswerValues, toSurveyResponse } from './answerFields'

/**
 * The id doubles as the text. All kinds get the same choices, which the tested helpers don't read.
 * The details come last, so they win over the defaults.
 */
const question = (id: string, questionType: number, details: Partial<AuditQuestion> = {}): AuditQuestion => ({
  id,
  text: id,
  questionType,
  choices: ['Yes', 'N/A', 'Not'],
  order: 100,
  ...details,
})

/**
 * There is no stored response by default. The fractional order 587.5 shows that an order is passed
 * on without rounding.
 */
const survey = (details: Partial<AuditSurvey>): AuditSurvey => ({
  inviteId: 'invite',
  auditId: 'audit',
  auditName: 'Round',
  questions: [
    question('single', 1),
    question('multi', 2),
    question('line', 3),
    question('text', 4),
    question('stars', 5, { order: 587.5 }),
  ],
  state: AuditStatus.OPEN,
  ...details,
})

// An untouched question has no key in the values, as `single` here, while an erased one holds an
// empty string, as `line`. The first must yield no response and the second an empty one. The
// comment on `line` must be dropped, as questions of kind 3 take none. The value of `stars` comes
// from reading a survey without an answer, which gives 0.
test('a form is sent as it was left: untouched, erased, ticked in this order', () => {
  const file = { name: 'a.jpg', size: 3, type: 'image/jpeg' }
  const values = {
    multi: ['N/A', 'Yes'],
    comment_multi: 'Both',
    line: '',
    comment_line: 'left over from another kind of question',
    text: 'Wet',
    attachments_text: [{ file, data: 'data:,' }],
    ...toAnswerValues(survey({ questions: [question('stars', 5)] })),
  }
  // `toEqual` ignores properties that are undefined, so the missing work order, comments and
  // attachments needn't be listed. The date is the current time, so only its format can be
  // checked.
  expect(toSurveyResponse(survey({}), values)).toEqual({
    auditId: 'audit',
    auditName: 'Round',
    inviteId: 'invite',
    responseDate: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/) as string,
    responses: [
      { questionId: 'single', order: 100 },
      { questionId: 'multi', response: '["N/A","Yes"]', additionalComment: 'Both', order: 100 },
      { questionId: 'line', response: '', order: 100 },
      {
        questionId: 'text',
        response: 'Wet',
        attachments: [{ name: 'a.jpg', mimeType: 'image/jpeg', documentBody: 'data:,', size: 3 }],
        order: 100,
      },
      { questionId: 'stars', response: '0', order: 587.5 },
    ],
  })
})

// Vitest spreads each inner array into arguments. The extra brackets of the first row therefore
// pass the list itself, while the other rows pass strings: JSON text, and a bare choice that isn't
// valid JSON.
test.each([[['Not']], ['["Not"]'], ['Not']])(
  'ticked choices stored as %j show by their whole texts',
  response => {
    const responses = [{ questionId: 'multi', response }]
    // The stars are there without an answer because a rating always gets a number; other
    // unanswered questions leave no key.
    expect(toAnswerValues(survey({ response: { responses } }))).toEqual({ multi: ['Not'], stars: 0 })
  },
)

test('stored files show by their id, those of an unknown kind and empty ones not at all', () => {
  const attachments = [
    { id: '1', name: 'a.png', mimeType: 'image/png', size: 1 },
    { id: '2', name: 'b', size: 1 },
    null,
  ]
  // The null entries among responses and files must be skipped, not read. The cast is needed
  // because the type doesn't allow them.
  const responses = [null, { questionId: 'stars', response: '4', attachments }] as AuditQuestionResponse[]
  expect(toAnswerValues(survey({ response: { responses } }))).toEqual({
    stars: 4,
    attachments_stars: [{ id: '1', file: { name: 'a.png', size: 1, type: 'image/png' }, data: '' }],
  })
})

test.each([
  [0, false],
  [1, true],
  [5, true],
  [6, false],
  [999, false],
])('kind %i of a question is supported: %s', (kind, expected) =>
  expect(isSupported(question('any', kind))).toBe(expected),
)
