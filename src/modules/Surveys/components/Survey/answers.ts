import {
  longAnswerMaxLengh,
  QUESTION_TYPES,
  shortAnswerMaxLengh,
  type SurveyQuestionRecord,
  type SurveyRecord,
  type SurveySubmission,
} from '../../types/survey'

/** A text, a number of stars, the id of the chosen answer, or the ids of all ticked ones. */
export type SurveyAnswer = string | string[]

/** By question id, in the order in which the questions were first answered. */
export type SurveyAnswers = Record<string, SurveyAnswer>

export const maxLengths: Record<number, number> = {
  [QUESTION_TYPES.SHORT_ANSWER]: shortAnswerMaxLengh,
  [QUESTION_TYPES.LONG_ANSWER]: longAnswerMaxLengh,
}

const CHOICES: number[] = [QUESTION_TYPES.SINGLE_CHOICE, QUESTION_TYPES.MULTIPLE_CHOICES]

/** Whether the question has an input. */
export const canBeAnswered = ({ questionType, answers }: SurveyQuestionRecord) =>
  CHOICES.includes(questionType)
    ? answers.length > 0
    : questionType in maxLengths || questionType === QUESTION_TYPES.RATING

export const isMissing = (question: SurveyQuestionRecord, answer: SurveyAnswer = '') =>
  question.required && answer.length === 0 && canBeAnswered(question)

/** Whether each required question has its answer, and no text is too long. */
export const areValid = (questions: SurveyQuestionRecord[], answers: Partial<SurveyAnswers>) =>
  questions.every(question => {
    const answer = answers[question.id]
    const isTooLong = (answer?.length ?? 0) > (maxLengths[question.questionType] ?? Infinity)
    return !isTooLong && !isMissing(question, answer)
  })

function toResponse({ questionType, answers }: SurveyQuestionRecord, answer: SurveyAnswer) {
  if (Array.isArray(answer)) {
    const ticked = answers.filter(({ id }) => answer.includes(id))
    return { response: ticked.map(({ name }) => name).join(':') }
  }
  if (questionType !== QUESTION_TYPES.SINGLE_CHOICE) return { response: answer }
  const only = answers.find(({ id }) => id === answer)
  return only && { answer: only, response: only.name }
}

/** The payload. Questions whose text was cleared again are left out. */
export const toSubmission = (
  { id, name, questions }: SurveyRecord,
  answers: Partial<SurveyAnswers>,
): SurveySubmission => ({
  survey: { id, name },
  questionResponses: Object.entries(answers).flatMap(([questionId, answer]) => {
    const question = questions.find(each => each.id === questionId)
    if (!question || !answer) return []
    const { questionText, questionType } = question
    return [
      {
        question: { id: questionId, name: questionText, type: questionType },
        ...toResponse(question, answer),
      },
    ]
  }),
})
