/** How a question is answered; any other code gets no input. */
export const QUESTION_TYPES = {
  SHORT_ANSWER: 1,
  LONG_ANSWER: 2,
  SINGLE_CHOICE: 4,
  MULTIPLE_CHOICES: 5,
  RATING: 9,
} as const

export const shortAnswerMaxLengh = 40
export const longAnswerMaxLengh = 255

interface SurveyAnswerRecord {
  id: string
  name: string
}

export interface SurveyQuestionRecord {
  id: string
  questionText: string
  helpText: string
  required: boolean
  questionType: number
  /** What can be chosen. */
  answers: SurveyAnswerRecord[]
}

/** A survey of the outside vendor, which has an address, or one of the site's own. */
export interface SurveyRecord {
  id: string
  name: string
  /** HTML, from the vendor's. */
  description: string
  type: string
  /** ISO; a survey without a readable one is never offered. */
  publishedDate?: string
  /** ISO; absent when it stays open. */
  expiryDate?: string
  /** The vendor's page. */
  url?: string
  /** The id of its picture. */
  image?: string
  questions: SurveyQuestionRecord[]
  /** A page that takes the place of the questions. */
  surveyUrl?: string
}

export interface SurveySubmission {
  survey: { id: string; name: string }
  questionResponses: {
    question: { id: string; name: string; type: number }
    response?: string
    /** The chosen answer of a single choice. */
    answer?: SurveyAnswerRecord
  }[]
}
