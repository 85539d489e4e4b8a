/*
 * Checks that gaps in the server's answer are filled or dropped.
 */
import { expect, test } from 'vitest'
import { readSurveys } from './readSurveys'

// Null entries vanish among surveys, questions and answers alike. `toEqual` ignores undefined
// properties, so the expected surveys omit the dates and the link; the expiry in the year 1 must
// therefore read as undefined.
test('a survey with gaps is one that screens can show', () => {
  const question = { id: 'q', questionText: null, questionType: 4, answers: [null, { id: 'a', name: null }] }
  const survey = { id: '1', name: null, expiryDate: '0001-01-01T00:00:00', questions: [null, question] }
  expect(readSurveys([null, survey, { id: '2', questions: null }])).toEqual([
    {
      id: '1',
      name: '',
      description: '',
      type: '',
      questions: [
        {
          id: 'q',
          questionText: '',
          helpText: '',
          required: false,
          questionType: 4,
          answers: [{ id: 'a', name: '' }],
        },
      ],
    },
    { id: '2', name: '', description: '', type: '', questions: [] },
  ])
})
