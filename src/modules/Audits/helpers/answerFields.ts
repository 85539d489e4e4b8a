/*
 * Converts between a survey's stored answer and the flat record of values that its form works
 * with. Reading looks up the stored answer of each question and spreads it over up to three keys:
 * the question's id, its comment field and its files field. Writing collects the same keys again,
 * in the order of the survey's questions. Both directions must agree on the key names and on how
 * choices and ratings are represented, or a stored answer would change when it is opened and sent
 * again.
 */
import type { FileAttachment } from '@/components/molecules/Attachments/types'
import { toIsoTimeWithOffset } from '@/helpers/dateTime'
import { QuestionTypes } from '../components/QuestionComponent/QuestionComponent.types'
import type { AuditResponseDraft } from '../offline/drafts'
import type {
  AuditAttachment,
  AuditQuestion,
  AuditQuestionResponse,
  AuditSurvey,
  AuditSurveyResponse,
} from '../types/Audits'
import { getCommentField, getFilesField } from './fieldNames'

const { SingleChoice, MultiChoice, StarRating } = QuestionTypes

/**
 * Decides only what is written: a comment on another kind of question is read into the form's
 * values but left out of the payload.
 */
export const hasComment = ({ questionType }: AuditQuestion) =>
  questionType === SingleChoice || questionType === MultiChoice || questionType === StarRating

/**
 * A kind without a constant here, such as 6, gives false.
 */
export const isSupported = ({ questionType }: AuditQuestion) =>
  Object.values<number>(QuestionTypes).includes(questionType)

/** The server sends ticked choices as a list, but this device stores them as the list's JSON text. */
export function readChoices(response: string | string[]) {
  if (Array.isArray(response)) return response
  try {
    const choices: unknown = JSON.parse(response)
    // Valid JSON that isn't a list keeps its original text: '4' gives ['4'], and '["Not"]' gives
    // ['Not'].
    return Array.isArray(choices) ? choices.map(String) : [response]
  } catch {
    // Plain text such as 'Yes' isn't JSON, and neither is an empty string, which gives a list with
    // one empty text.
    return [response]
  }
}

function readResponse({ questionType }: AuditQuestion, response: string | string[] | null | undefined) {
  // This comes before the check for a missing answer, so a rating is always a number: '4' gives 4,
  // while null, undefined and text that isn't a number give 0.
  if (questionType === StarRating) return Number(response) || 0
  // The caller drops undefined values, so an unanswered question gets no key. An empty string
  // passes, as it is an answer that was erased.
  if (response === null || response === undefined) return undefined
  return questionType === MultiChoice ? readChoices(response) : String(response)
}

/** The server sends some files without their type. These can't be displayed. */
const toFiles = (attachments: AuditAttachment[] | null | undefined) =>
  attachments
    ?.filter(Boolean)
    .filter(({ mimeType }) => mimeType)
    .map(({ id, name, size, mimeType = '', documentBody = '' }): FileAttachment => ({
      id,
      file: { name, size, type: mimeType },
      data: documentBody,
    }))

/** The form's initial values, from the stored answer if there is one. */
export function toAnswerValues({ questions, response }: AuditSurvey): AuditResponseDraft {
  // If several responses have the same question id, the last one counts. Without a response the
  // map is empty.
  const responses = new Map(response?.responses?.filter(Boolean).map(stored => [stored.questionId, stored]))
  const fields = questions.flatMap(question => {
    const stored = responses.get(question.id)
    return [
      [question.id, readResponse(question, stored?.response)],
      [getCommentField(question.id), stored?.additionalComment ?? undefined],
      [getFilesField(question.id), toFiles(stored?.attachments)],
    ] as const
  })
  // Only undefined is dropped. Filtering by truthiness would also lose a rating of 0 and erased
  // texts.
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined))
}

const toAttachment = ({ file, data }: FileAttachment): AuditAttachment => ({
  name: file.name,
  mimeType: file.type,
  documentBody: data,
  size: file.size,
})

function writeResponse(value: string | number | string[] | undefined) {
  if (value === undefined) return undefined
  // Choices become JSON text in the order they were ticked, which `readChoices` can read back:
  // ['N/A', 'Yes'] is stored as '["N/A","Yes"]'.
  return Array.isArray(value) ? JSON.stringify(value) : String(value)
}

function toQuestionResponse(question: AuditQuestion, values: AuditResponseDraft): AuditQuestionResponse {
  const files = values[getFilesField(question.id)] as FileAttachment[] | undefined
  // A rating without a value is sent as '0', the same as one that was initialised by
  // `toAnswerValues`. Other kinds are sent without a response.
  const untouched = question.questionType === StarRating ? 0 : undefined
  return {
    questionId: question.id,
    response: writeResponse((values[question.id] ?? untouched) as string | number | string[] | undefined),
    additionalComment: hasComment(question)
      ? (values[getCommentField(question.id)] as string | undefined)
      : undefined,
    attachments: files?.map(toAttachment),
    order: question.order || 0,
  }
}

/** The payload for a filled form, with a response for each question. */
export function toSurveyResponse(survey: AuditSurvey, values: AuditResponseDraft): AuditSurveyResponse {
  const { workOrderId, auditId, inviteId, auditName, questions } = survey
  return {
    responseDate: toIsoTimeWithOffset(new Date()),
    workOrderId,
    auditId,
    inviteId,
    auditName,
    responses: questions.map(question => toQuestionResponse(question, values)),
  }
}
