/*
 * Sample surveys for the mocked list: one with a question of each type, and one whose questions
 * are on a web page. Their dates are relative to the moment of loading, so both are open whenever
 * the mocks are started.
 */
import { DAY } from '@/config/constants'
import type { SurveyAnswer } from '../api/readSurveys'
import { QUESTION_TYPES, type SurveyQuestionRecord } from '../types/survey'

/**
 * Negative days lie in the past: -2 gives a survey that was published two days ago.
 */
const daysFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString()

/**
 * The answers are given as plain names and numbered from "1", so ids repeat between questions.
 * They must come after the spread of details, which would otherwise put the bare names back.
 */
const question = (
  id: string,
  type: keyof typeof QUESTION_TYPES,
  questionText: string,
  details: Partial<Omit<SurveyQuestionRecord, 'answers'>> & { answers?: string[] } = {},
) => ({
  id,
  questionText,
  helpText: '',
  required: false,
  questionType: QUESTION_TYPES[type],
  ...details,
  answers: (details.answers ?? []).map((name, index) => ({ id: String(index + 1), name })),
})

/** The site's own surveys. */
export const surveys: SurveyAnswer[] = [
  {
    id: 'survey-3',
    name: 'How was your lunch?',
    description: 'A few questions about the restaurant, one minute of your time.',
    type: 'Custom',
    publishedDate: daysFromNow(-2),
    expiryDate: daysFromNow(12),
    questions: [
      question('lunch-1', 'RATING', 'How did you like your meal?', { required: true }),
      question('lunch-2', 'SINGLE_CHOICE', 'How long did you wait?', {
        required: true,
        answers: ['Less than five minutes', 'Five to ten minutes', 'Longer'],
      }),
      question('lunch-3', 'MULTIPLE_CHOICES', 'What shall we cook more often?', {
        helpText: 'Choose as many as you like.',
        answers: ['Soups', 'Salads', 'Curries', 'Pasta'],
      }),
      question('lunch-4', 'SHORT_ANSWER', 'Your favourite dish in a few words'),
      question('lunch-5', 'LONG_ANSWER', 'What else would you like to tell us?', {
        helpText: 'The kitchen reads every answer.',
      }),
    ],
  },
  {
    id: 'survey-4',
    name: 'Getting to work',
    description: 'Help us to plan the shuttles of the next season.',
    type: 'Custom',
    publishedDate: daysFromNow(-9),
    expiryDate: daysFromNow(30),
    surveyUrl: 'https://surveys.example.com/getting-to-work',
  },
]
