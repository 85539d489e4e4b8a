/*
 * Converts surveys from two sources into one record type that screens can use without null checks
 * on texts and lists. The site's own surveys come as a list with possible gaps, which are filled
 * here. The vendor's come as feed items that are only renamed field by field and have no
 * questions, but a link.
 */
import type { ReceivedItem } from '@/helpers/fillMissing'
import { toIsoTime, toStartTime } from '@/helpers/readDateTime'
import { readItems } from '@/helpers/readItems'
import type { FeedItem } from '@/modules/Content/frontDoor'
import type { SurveyQuestionRecord, SurveyRecord } from '../types/survey'

/**
 * Redeclares `questions`, since the list, its entries and their fields may all be missing.
 */
export interface SurveyAnswer extends ReceivedItem<Omit<SurveyRecord, 'questions'>> {
  questions?: (ReceivedItem<SurveyQuestionRecord> | null)[] | null
}

/**
 * Missing texts become empty, a missing `required` means optional, and a missing type becomes 0.
 */
const readQuestion = (question: ReceivedItem<SurveyQuestionRecord>): SurveyQuestionRecord => ({
  id: question.id,
  questionText: question.questionText ?? '',
  helpText: question.helpText ?? '',
  required: question.required ?? false,
  questionType: question.questionType ?? 0,
  answers: readItems(question.answers).map(({ id, name }) => ({ id, name: name ?? '' })),
})

/** The site's own surveys, in the server's order. */
export const readSurveys = (answer: unknown): SurveyRecord[] =>
  readItems(answer as SurveyAnswer[] | null).map(survey => ({
    id: survey.id,
    name: survey.name ?? '',
    description: survey.description ?? '',
    type: survey.type ?? '',
    publishedDate: toStartTime(survey.publishedDate),
    expiryDate: toIsoTime(survey.expiryDate),
    questions: readItems(survey.questions).map(readQuestion),
    surveyUrl: survey.surveyUrl || undefined,
  }))

/** The outside vendor's surveys are items of the news feed. */
export const toVendorSurvey = (item: FeedItem): SurveyRecord => ({
  id: item.id,
  name: item.title,
  description: item.details,
  type: item.type,
  publishedDate: item.publishedDate,
  expiryDate: item.expiryDate,
  url: item.link?.url ?? undefined,
  image: item.imageId,
  questions: [],
})
