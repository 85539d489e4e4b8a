/** The question types that have an input. */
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
  /** The options of a question with choices. */
  answers: SurveyAnswerRecord[]
}

/** A survey of the site's own, or one of the outside vendor, which has a `url`. */
export interface SurveyRecord {
  id: string
  name: string
  /** HTML in surveys of the vendor. */
  description: string
  type: string
  /** ISO. A survey without a valid date is never shown. */
  publishedDate?: string
  /** ISO; undefined for a survey without an end. */
  expiryDate?: string
  /** The page of the vendor's survey. */
  url?: string
  /** The id of the image. */
  image?: string
  questions: SurveyQuestionRecord[]
  /** A web page that contains the questions. */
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
