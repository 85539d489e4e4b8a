/*
 * Builds a fixed set of audits as mock data. The audits are written as short lists of questions,
 * and `createAudit` adds the ids, the order and the default limits. All ids come from `makeId`,
 * with a group number for each kind of record, so they stay the same between runs and records can
 * refer to each other. Between them, the audits cover questions out of order, required comments, a
 * long form and a question type without a constant.
 */
import { QuestionTypes } from '../components/QuestionComponent/QuestionComponent.types'
import type { Audit, AuditQuestion } from '../types/Audits'

/** Like the server's ids, but always the same for the same numbers. */
export const makeId = (group: number, index: number) =>
  `a0d17000-00${String(group).padStart(2, '0')}-4000-8000-${String(index).padStart(12, '0')}`

export const streams = ['Cleaning', 'Safety', 'Catering'].map((name, index) => ({
  id: makeId(1, index),
  name,
}))
/**
 * The cast tells the type checker that there are exactly three streams. It isn't checked at
 * runtime, so it must be kept in step with the list above.
 */
const [cleaning, safety, catering] = streams as [
  (typeof streams)[0],
  (typeof streams)[0],
  (typeof streams)[0],
]

type Question = Partial<AuditQuestion> & Pick<AuditQuestion, 'text' | 'questionType'>

/**
 * The index must be unique, as it determines the audit's id and the group of its questions' ids.
 * Audit 2 uses group 22, so its first question is 'a0d17000-0022-4000-8000-000000000000'. Orders
 * run 100, 200, 300 by position. The question's own details are spread last and replace such
 * defaults.
 */
const createAudit = (
  index: number,
  name: string,
  stream: { id: string; name: string },
  questions: Question[],
): Audit => ({
  id: makeId(2, index),
  name,
  auditStreamId: stream.id,
  auditStreamName: stream.name,
  questions: questions.map((question, position) => ({
    id: makeId(20 + index, position),
    choices: [],
    order: (position + 1) * 100,
    isRequired: false,
    isCommentRequired: false,
    isPhotoRequired: false,
    minimumRating: 0,
    maximumRating: question.questionType === QuestionTypes.StarRating ? 5 : 0,
    ...question,
  })),
})

const YES_NO = ['Yes', 'No', 'N/A']
const { SingleChoice, MultiChoice, SingleLineText, MultiLineText, StarRating } = QuestionTypes

/**
 * The first question's order of 550 replaces the default 100. The others have 200 to 500, so it
 * belongs at the end once they are sorted. One choice contains a comma and begins with the text of
 * another, so choices can be told apart only by their whole texts.
 */
export const CLEANING_ROUND = createAudit(0, 'Daily cleaning round', cleaning, [
  // Out of order, as the server may send it.
  { text: 'Anything the next shift should know?', questionType: MultiLineText, order: 550 },
  {
    text: 'Are the floors dry and free of dust?',
    questionType: SingleChoice,
    choices: YES_NO,
    isRequired: true,
  },
  {
    text: 'What has run out?',
    questionType: MultiChoice,
    choices: ['Soap', 'Paper towels', 'Paper towels, folded', 'Toilet paper'],
  },
  { text: 'How clean does the room look?', questionType: StarRating, isRequired: true },
  { text: 'Who did you meet there?', questionType: SingleLineText },
])

/**
 * The second question requires a comment as well as a choice.
 */
const FIRE_SAFETY = createAudit(1, 'Fire safety walk', safety, [
  { text: 'Are all emergency exits free?', questionType: SingleChoice, choices: YES_NO, isRequired: true },
  {
    text: 'Is every extinguisher in its place, sealed and checked this year?',
    questionType: SingleChoice,
    choices: YES_NO,
    isRequired: true,
    isCommentRequired: true,
  },
])

const KITCHEN = createAudit(2, 'Kitchen hygiene', catering, [
  { text: 'Temperature of the cold room', questionType: SingleLineText, isRequired: true },
])

const ROOMS = 12
/**
 * Twelve rooms with five questions each make 60 questions, with orders from 100 to 6000. That is
 * far more than `useFirstQuestions` renders at first. `flat` joins the lists of the rooms into
 * one.
 */
const LARGE_ROUND = createAudit(
  3,
  'Complete inspection of the building, from the cellar to the roof terrace',
  safety,
  Array.from({ length: ROOMS }, (_, room): Question[] => [
    { text: `Room ${room + 1}: is the light in order?`, questionType: SingleChoice, choices: YES_NO },
    {
      text: `Room ${room + 1}: what is damaged?`,
      questionType: MultiChoice,
      choices: ['Door', 'Window', 'Floor'],
    },
    { text: `Room ${room + 1}: number of the door`, questionType: SingleLineText },
    { text: `Room ${room + 1}: what did you notice?`, questionType: MultiLineText },
    { text: `Room ${room + 1}: general state`, questionType: StarRating },
  ]).flat(),
)

/** Contains a question type that only newer clients know. */
export const SOUND_LEVEL = createAudit(4, 'Sound level of the machines', safety, [
  { text: 'Hold the phone next to the pump.', questionType: 6 },
])

/**
 * The mock bodies pick audits from this list by position, so a new one belongs at the end.
 */
export const audits = [CLEANING_ROUND, FIRE_SAFETY, KITCHEN, LARGE_ROUND, SOUND_LEVEL]
