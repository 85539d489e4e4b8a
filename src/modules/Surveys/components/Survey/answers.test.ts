/*
 * Checks the rules for valid answers and the payload that is built from them, one question type at
 * a time.
 */
import { expect, test } from 'vitest'
import { QUESTION_TYPES, type SurveyQuestionRecord } from '../../types/survey'
import { areValid, type SurveyAnswers, toSubmission } from './answers'

/**
 * The id equals the type's name, so the answers below are keyed by type. OTHER gets 7, which is
 * not in QUESTION_TYPES and therefore has no input.
 */
const question = (
  type: keyof typeof QUESTION_TYPES | 'OTHER',
  details: Partial<SurveyQuestionRecord> = {},
): SurveyQuestionRecord => ({
  id: type,
  questionText: type,
  helpText: '',
  required: true,
  questionType: type === 'OTHER' ? 7 : QUESTION_TYPES[type],
  answers: [
    { id: 'a', name: 'A' },
    { id: 'b', name: 'B' },
  ],
  ...details,
})

// The limits are inclusive: 40 letters pass in a short answer, while 256 are one more than the 255
// of a long one. The length is checked even for optional questions, and a blank counts because
// nothing is trimmed.
test.each<[string, boolean, SurveyQuestionRecord, SurveyAnswers]>([
  ['40 letters fit', true, question('SHORT_ANSWER'), { SHORT_ANSWER: 'x'.repeat(40) }],
  [
    'an optional text can be too long',
    false,
    question('LONG_ANSWER', { required: false }),
    { LONG_ANSWER: 'x'.repeat(256) },
  ],
  ['blanks are an answer', true, question('SHORT_ANSWER'), { SHORT_ANSWER: ' ' }],
  ['a cleared text is none', false, question('SHORT_ANSWER'), { SHORT_ANSWER: '' }],
  ['nor are ticks that are gone again', false, question('MULTIPLE_CHOICES'), { MULTIPLE_CHOICES: [] }],
  ['what has no input is not missing', true, question('OTHER'), {}],
  ['nor is a choice of nothing', true, question('SINGLE_CHOICE', { answers: [] }), {}],
])('%s', (_why, expected, question, answers) => expect(areValid([question], answers)).toBe(expected))

test('cleared texts and answers to former questions are not sent, a removed tick is', () => {
  const questions = [question('SHORT_ANSWER'), question('MULTIPLE_CHOICES')]
  const survey = { id: '1', name: 'Lunch', description: '', type: '', questions }
  // An empty array is truthy and passes the filter in toSubmission, where joining no names gives
  // ''. The empty string is falsy and is dropped, and "former" matches no question.
  const answers = { MULTIPLE_CHOICES: [], SHORT_ANSWER: '', former: 'x' }
  expect(toSubmission(survey, answers).questionResponses).toEqual([
    { question: { id: 'MULTIPLE_CHOICES', name: 'MULTIPLE_CHOICES', type: 5 }, response: '' },
  ])
})
